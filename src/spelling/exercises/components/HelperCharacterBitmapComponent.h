#pragma once

#include "common/render/AnimatedSpriteComponent.h"

namespace spelling {

// A character that tells the instructions again when it is pressed.
class HelperCharacterBitmapComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* HELPER_CLICKED = "helperClicked";

  void enableMe() override;
  void disableMe() override;

 private:
  void onPress() { sendEvent(HELPER_CLICKED); }
};

}  // namespace spelling
