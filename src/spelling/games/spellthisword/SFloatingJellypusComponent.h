#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace spelling {

// Jellypus, who floats in the sea and eats penguins. Each operation breaks off the one before.
class SFloatingJellypusComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* JELLYPUS_DEFAULT = "Jellypus_default";
  static constexpr const char* JELLYPUS_WAIT = "Jellypus_wait";
  static constexpr const char* JELLYPUS_CORRECT = "Jellypus_correct";
  static constexpr const char* JELLYPUS_WRONG = "Jellypus_wrong";
  static constexpr const char* JELLYPUS_PICKUP = "Jellypus_pickup";

  void setupFloatingJellypusComponent(common::SpriteRipper* spriteRipper, const stage::Point& position);

  // Takes a penguin and holds it.
  void playPickupPenguinAnim();
  void playCorrectAnim();
  void playWrongAnim();
};

}  // namespace spelling
