#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace blockstack {

// A clock that fills until the bird can be slowed down again.
class PowerupCountDownComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* CLOCK_ICON_NAME = "ClockIconName";

  void powerupEnabled() { overrideCurAnimFrame(getTotalFrames() - 1); }
  void updatePowerup(int percent) { overrideCurAnimFrame(percent * (getTotalFrames() - 1) / 100); }

 protected:
  void defaultStateFunc() override {}
};

}  // namespace blockstack
