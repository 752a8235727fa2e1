#pragma once

#include "spelling/games/HelperCharacterBitmapComponent.h"

namespace spelling {

// Bodan the monkey, who now and then blinks. His sequence begins with open eyes and ends with closed ones.
class BodanSpriteComponent : public HelperCharacterBitmapComponent {
 public:
  // He blinks once in so many steps and one.
  static constexpr int BLINK_CHANCE = 50;

 protected:
  void defaultStateFunc() override;
};

}  // namespace spelling
