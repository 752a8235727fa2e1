#include "customspelling/view/editor/CSWordMonsterPanelComponent.h"

#include "stage/input/PointerEvent.h"

namespace customspelling {

namespace {

constexpr double TWEEN_UP_DUR = 0.7;
constexpr double TWEEN_DOWN_DUR = 0.2;
// In design units.
constexpr double DELTA_Y = 160;

}  // namespace

void CSWordMonsterPanelComponent::setupCSWordMonsterPanelComponent(common::SpriteRipper* spriteRipper,
                                                                   std::string_view frameName,
                                                                   const stage::Point& raised) {
  raisedY_ = raised.y;
  loweredY_ = raised.y + DELTA_Y * scaleAmount();
  setupStaticSpriteComponent(spriteRipper, frameName, stage::Point{raised.x, loweredY_});
  setTakesInput(true);
  setVisible(false);
  enableTween();
  onTweenComplete({this, [this] { setVisible(y() != loweredY_); }});
}

void CSWordMonsterPanelComponent::slideUp() {
  setVisible(true);
  slideTo(raisedY_, TWEEN_UP_DUR, stage::easing::backOut);
}

void CSWordMonsterPanelComponent::slideDown() { slideTo(loweredY_, TWEEN_DOWN_DUR, stage::easing::linear); }

void CSWordMonsterPanelComponent::slideTo(double y, double seconds, stage::Easing easing) {
  tween()->setDuration(seconds);
  tween()->setEasing(easing);
  tweenYto(y);
}

void CSWordMonsterPanelComponent::enableMe() {
  StaticSpriteComponent::enableMe();
  addEventListener(stage::PointerEvent::LEAVE, this, &CSWordMonsterPanelComponent::slideDown);
}

void CSWordMonsterPanelComponent::disableMe() {
  StaticSpriteComponent::disableMe();
  removeEventListener(stage::PointerEvent::LEAVE, this, &CSWordMonsterPanelComponent::slideDown);
}

}  // namespace customspelling
