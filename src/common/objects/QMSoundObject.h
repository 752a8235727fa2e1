#pragma once

#include "common/objects/Disposable.h"
#include "stage/sound/Sound.h"

namespace common {

// A downloaded sound in memory.
class QMSoundObject : public Disposable<QMSoundObject> {
 public:
  QMSoundObject(std::string key, const stage::Ref<stage::Sound>& sound) : key(std::move(key)), sound(sound) {}

  std::string key;
  stage::Ref<stage::Sound> sound;

 private:
  void clear() override { sound = nullptr; }
};

}  // namespace common
