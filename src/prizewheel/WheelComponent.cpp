#include "prizewheel/WheelComponent.h"

#include "common/tools/MathTools.h"
#include "common/tools/QMLogger.h"
#include "prizewheel/Prize.h"

namespace prizewheel {

namespace {

// In degrees.
constexpr double FULL_TURN = 360;
constexpr double SEGMENT = FULL_TURN / Prize::SEGMENTS;
// From a spoke to the middle of the segment behind it, and how close to the top it counts as there.
constexpr double SPOKE_TO_MIDDLE = 12.5;
constexpr double SPOKE_WIDTH = 2;

}  // namespace

void WheelComponent::setupPrizeWheel(common::SpriteRipper* spriteRipper, std::string_view spriteName) {
  setupStaticSpriteComponent(spriteRipper, spriteName);
  enableTween(SPIN_DURATION);
  tween()->setEasing(stage::easing::quinticOut);
}

void WheelComponent::spinTo(int segment) {
  addEventListener(stage::Event::ENTER_FRAME, this, &WheelComponent::watchSpokes);
  tweenParams({{"rotation", FULL_TURN * common::MathTools::randomNumber(1, 2) + SEGMENT * segment}});
}

void WheelComponent::watchSpokes() {
  if (std::abs(rotation() - resetAmount_) > SPOKE_TO_MIDDLE) resetsSpoke_ = false;
  if (resetsSpoke_ || std::abs(std::fmod(rotation() + SPOKE_TO_MIDDLE, SEGMENT)) >= SPOKE_WIDTH) return;
  resetsSpoke_ = true;
  resetAmount_ = rotation();
  sendEvent(SPOKE_HIT);
}

void WheelComponent::defaultTweenComplete(stage::Tween&) {
  removeEventListener(stage::Event::ENTER_FRAME, this, &WheelComponent::watchSpokes);
  common::QMLogger::debug("finished spinning");
  sendEvent(SPIN_FINSHED);
}

}  // namespace prizewheel
