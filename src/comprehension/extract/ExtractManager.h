#pragma once

#include "common/widgets/boxes/VBox.h"
#include "common/widgets/pictures/SpriteRipper.h"

namespace comprehension {

// Makes of a reading text what the student turns the pages of: a book, a newspaper, a binder, as its look
// says.
class ExtractManager {
 public:
  explicit ExtractManager(common::SpriteRipper* spriteRipper) : spriteRipper_(spriteRipper) {}

  // Empty for an unknown look.
  stage::Ref<common::QMComponent> generateExtract(const stage::Value& extract);

 private:
  stage::Ref<common::SpriteRipper> spriteRipper_;
};

}  // namespace comprehension
