#pragma once

#include <string>

#include "stage/library/Clip.h"
#include "stage/sound/Sound.h"

namespace stage {

// A picture, clip or sound of the art as a value: kept in tables, compared, handed on, made into instances.
// There is one for each class, so two references are equal when they mean the same class; none is an empty
// reference.
class LibraryClass : public Object {
 public:
  LibraryClass(std::string name, std::string path) : name_(std::move(name)), path_(std::move(path)) {}

  // As the app spells it, with its package when the class belongs to one: "assets.ssnap.Background",
  // "OkBtnAsset".
  const std::string& name() const { return name_; }
  const std::string& path() const { return path_; }
  std::string toString() const override { return "[class " + name_ + "]"; }

  bool isSound() const { return path_.ends_with(".wav"); }

  // A new clip on its first frame; the file is read once. Throws when it is damaged or a sound.
  Ref<Clip> makeClip();
  // A new sound; the file is decoded once. Throws when it is damaged or a picture.
  Ref<Sound> makeSound();

 private:
  std::string name_;
  std::string path_;
  Ref<ClipDocument> document_;
  std::shared_ptr<const Samples> samples_;
};

}  // namespace stage
