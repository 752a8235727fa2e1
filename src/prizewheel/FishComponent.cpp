#include "prizewheel/FishComponent.h"

namespace prizewheel {

namespace {

constexpr double SECONDS_OF_SWING = 0.1;
constexpr double SWING = -10;

}  // namespace

void FishComponent::hit() {
  if (flick_ != Flick::NONE) return;
  flick_ = Flick::AWAY;
  swing(SWING, stage::easing::quinticOut);
}

void FishComponent::swing(double degrees, stage::Easing easing) {
  enableTween(SECONDS_OF_SWING);
  tween()->setEasing(easing);
  tweenParams({{"rotation", degrees}});
}

void FishComponent::defaultTweenComplete(stage::Tween&) {
  if (flick_ == Flick::BACK) {
    flick_ = Flick::NONE;
    return;
  }
  flick_ = Flick::BACK;
  swing(0, stage::easing::quinticIn);
}

}  // namespace prizewheel
