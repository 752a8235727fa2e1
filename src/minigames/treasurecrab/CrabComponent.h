#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace minigames {

// The crab that the player steers along the ground.
class CrabComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* CRAB_COMPONENT_NAME = "CrabComponentName";
  static constexpr const char* CRAB_COMPONENT_HURT = "CrabComponentHurt";
  // Design units a frame for a steering of 1.
  static constexpr double CRAB_SPEED_MULTI = 10;

  // To the left, and to the right when it is negative.
  void moveCrab(double direction);
  void crabHurt();
};

}  // namespace minigames
