#pragma once

#include "spelling/games/TappableSpriteComponent.h"

namespace spelling {

// A character that tells the instructions again when it is pressed.
class HelperCharacterBitmapComponent : public TappableSpriteComponent {
 public:
  static constexpr const char* HELPER_CLICKED = "helperClicked";

 protected:
  void onTap() override { sendEvent(HELPER_CLICKED); }
};

}  // namespace spelling
