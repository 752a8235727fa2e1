#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace prizewheel {

// The fish above the wheel, which points to the prize and is flicked by the spokes.
class FishComponent : public common::AnimatedSpriteComponent {
 public:
  // Nothing while a flick is running.
  void hit();

 protected:
  void defaultTweenComplete(stage::Tween&) override;

 private:
  void swing(double degrees, stage::Easing easing);

  enum class Flick { NONE, AWAY, BACK } flick_ = Flick::NONE;
};

}  // namespace prizewheel
