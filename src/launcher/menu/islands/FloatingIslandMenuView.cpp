#include "launcher/menu/islands/FloatingIslandMenuView.h"

#include <algorithm>

#include "common/tools/consts/LayoutConsts.h"
#include "stage/display/Stage.h"
#include "stage/input/PointerEvent.h"

namespace launcher {

using stage::GestureEvent;
using stage::PointerEvent;

namespace {

// In seconds.
constexpr double TWEEN_DURATION = 0.2;
// In design units
constexpr double UNSCALED_ISLAND_Y = 320;
constexpr double UNSCALED_OFF_LEFT_X = -550;
constexpr double UNSCALED_LEFT_ISLAND_X = -76;
constexpr double UNSCALED_ACTIVE_ISLAND_X = 512;
constexpr double UNSCALED_RIGHT_ISLAND_X = 1100;
constexpr double UNSCALED_OFF_RIGHT_X = 1500;
// In milliseconds. It is over after the click that belongs to the release.
constexpr double UNLOCK_TIMER_DUR = 1;

// `place` counts from the island in the middle.
double slot(int place) {
  if (place < -1) return UNSCALED_OFF_LEFT_X;
  if (place > 1) return UNSCALED_OFF_RIGHT_X;
  return place < 0 ? UNSCALED_LEFT_ISLAND_X : place > 0 ? UNSCALED_RIGHT_ISLAND_X : UNSCALED_ACTIVE_ISLAND_X;
}

}  // namespace

void FloatingIslandMenuView::buildViewTemplate() {
  // Swipes may begin in the sky.
  createBackground(FLOATING_ISLAND_BACKGROUND)->setTakesInput(true);
  createSpinner(common::LayoutConsts::DEFAULT_X_RES / 2 * scaleAmount(),
                common::LayoutConsts::DEFAULT_Y_RES / 2 * scaleAmount());
}

FloatingIslandSelectionComponent* FloatingIslandMenuView::createFloatingIslandSelectionComponent(
    std::string_view buttonSpriteName, std::string_view labelSpriteName) {
  const auto island =
      stage::make<FloatingIslandSelectionComponent>(pictures(), buttonSpriteName, labelSpriteName);
  island->enableTween(TWEEN_DURATION);
  island->onTweenComplete({this, &FloatingIslandMenuView::slideComplete});
  island->setY(UNSCALED_ISLAND_Y * scaleAmount());
  addComponent(island);
  floatingIslandsAr_.push_back(island);
  return island;
}

void FloatingIslandMenuView::updateIslandPositions(bool requiresTween) {
  for (int i = 0; i < static_cast<int>(floatingIslandsAr_.size()); ++i) {
    const double x = slot(i - activeIndex_) * scaleAmount();
    requiresTween ? floatingIslandsAr_[i]->tweenXto(x) : floatingIslandsAr_[i]->setX(x);
  }
}

// ---- Swipes and the wheel

void FloatingIslandMenuView::onSwipe(const GestureEvent& event) {
  isMouseDown_ = true;
  slide(event.offset().x < 0 ? 1 : -1);
}

void FloatingIslandMenuView::onWheel(stage::WheelEvent& event) {
  event.take();
  slide(-event.notches());
}

void FloatingIslandMenuView::slide(int places) {
  isTweening_ = true;
  if (unlockTimer_) unlockTimer_->stop();
  lockFloatingIslands();
  const int last = static_cast<int>(floatingIslandsAr_.size()) - 1;
  activeIndex_ = std::clamp(activeIndex_ + places, 0, last);
  updateIslandPositions();
}

void FloatingIslandMenuView::slideComplete() {
  isTweening_ = false;
  checkIfUnlockTimerCanStart();
}

void FloatingIslandMenuView::onMouseUpOrMouseLeave() {
  isMouseDown_ = false;
  checkIfUnlockTimerCanStart();
}

void FloatingIslandMenuView::checkIfUnlockTimerCanStart() {
  if (isTweening_ || isMouseDown_) return;
  unlockTimer_ = createQMTimer(unlockTimer_, UNLOCK_TIMER_DUR, 1, nullptr,
                               {this, &FloatingIslandMenuView::unlockFloatingIslands});
}

void FloatingIslandMenuView::lockFloatingIslands() {
  for (const auto& island : floatingIslandsAr_) island->lockMe();
}

void FloatingIslandMenuView::unlockFloatingIslands() {
  for (const auto& island : floatingIslandsAr_) island->unlockMe();
}

// ---- Choice

void FloatingIslandMenuView::onIslandClick(const stage::Event& event) {
  const auto island = std::find(floatingIslandsAr_.begin(), floatingIslandsAr_.end(), event.target());
  if (island != floatingIslandsAr_.end())
    onFloatingIslandSelected(static_cast<int>(island - floatingIslandsAr_.begin()));
}

void FloatingIslandMenuView::enableMe() {
  NodeMenuView::enableMe();
  addEventListener(FloatingIslandSelectionComponent::ISLAND_CLICK, this,
                   &FloatingIslandMenuView::onIslandClick);
  if (floatingIslandsAr_.size() > 1) {
    swipeGesture_->addEventListener(GestureEvent::RECOGNISED, this, &FloatingIslandMenuView::onSwipe);
    addEventListener(stage::WheelEvent::TURNED, this, &FloatingIslandMenuView::onWheel);
  }
  if (!stage()) return;
  for (const auto type : {PointerEvent::RELEASE, PointerEvent::LEFT_STAGE})
    stage()->addEventListener(type, this, &FloatingIslandMenuView::onMouseUpOrMouseLeave);
}

void FloatingIslandMenuView::disableMe() {
  NodeMenuView::disableMe();
  removeEventListener(FloatingIslandSelectionComponent::ISLAND_CLICK, this,
                      &FloatingIslandMenuView::onIslandClick);
  swipeGesture_->removeEventListener(GestureEvent::RECOGNISED, this, &FloatingIslandMenuView::onSwipe);
  removeEventListener(stage::WheelEvent::TURNED, this, &FloatingIslandMenuView::onWheel);
  if (!stage()) return;
  for (const auto type : {PointerEvent::RELEASE, PointerEvent::LEFT_STAGE})
    stage()->removeEventListener(type, this, &FloatingIslandMenuView::onMouseUpOrMouseLeave);
}

}  // namespace launcher
