/*
 * Turns pointer and wheel events into calls on the scrollers. A press gathers those it hits into
 * activeScrollers_, each frame passes them the pointer's step, and the release hands them the mean
 * horizontal step. endDrag() then empties the list and unlocks the components, at once after a tap
 * but by a timer after a drag.
 */
#include "common/widgets/lists/ScrollManager.h"

#include <cmath>

#include "stage/input/Pointer.h"
#include "stage/input/PointerEvent.h"
#include "stage/time/Timers.h"

namespace common {

using stage::PointerEvent;

namespace {

// In pixels.
constexpr double LONGEST_WAY_OF_A_TAP = 5;

}  // namespace

void ScrollManager::enable() {
  // A set stage_ marks the manager as enabled, so a second call adds no listeners.
  if (stage_ || !screen_) return;
  stage_ = screen_->stage();
  speedX_.clear();
  lastPoint_ = stage::Pointer::instance().position();
  screen_->addEventListener(PointerEvent::PRESS, this, &ScrollManager::onMouseDown);
  screen_->addEventListener(stage::WheelEvent::TURNED, this, &ScrollManager::onWheel);
  stage_->addEventListener(PointerEvent::RELEASE, this, &ScrollManager::onMouseUp);
  stage_->addEventListener(stage::Event::ENTER_FRAME, this, &ScrollManager::onEnterFrame);
}

void ScrollManager::disable() {
  if (!stage_) return;
  if (screen_) {
    screen_->removeEventListener(PointerEvent::PRESS, this, &ScrollManager::onMouseDown);
    screen_->removeEventListener(stage::WheelEvent::TURNED, this, &ScrollManager::onWheel);
  }
  stage_->removeEventListener(PointerEvent::RELEASE, this, &ScrollManager::onMouseUp);
  stage_->removeEventListener(stage::Event::ENTER_FRAME, this, &ScrollManager::onEnterFrame);
  stage_ = nullptr;
  for (const auto& scroller : activeScrollers_) scroller->releaseMe(0);
  endDrag();
}

void ScrollManager::onMouseDown() {
  // The endDrag() still waiting from the last drag would otherwise empty the list that this press
  // is about to fill.
  stage::Timers::instance().cancel(ending_);
  endDrag();
  pressPoint_ = lastPoint_ = stage::Pointer::instance().position();
  for (const auto& scroller : scrollers_)
    if (scroller->hitMe(pressPoint_)) activeScrollers_.push_back(scroller);
}

void ScrollManager::onEnterFrame() {
  const stage::Point point = stage::Pointer::instance().position();
  const double dx = point.x - lastPoint_.x;
  const double dy = point.y - lastPoint_.y;
  lastPoint_ = point;
  // Frames without movement count too, so a finger that rests before it lifts lowers the mean: ten
  // steps of 8 and ten of 0 give 4.
  speedX_.add(dx);
  // A way of 3 across and 4 down is exactly 5 and still a tap.
  if (!isDragging_ && std::hypot(point.x - pressPoint_.x, point.y - pressPoint_.y) > LONGEST_WAY_OF_A_TAP) {
    isDragging_ = !activeScrollers_.empty();
    for (const auto& scroller : activeScrollers_) scroller->lockComponents();
  }
  for (const auto& scroller : activeScrollers_) scroller->onScrollMe(dx, dy);
}

void ScrollManager::onMouseUp() {
  for (const auto& scroller : activeScrollers_) scroller->releaseMe(speedX_.value());
  if (!isDragging_) return endDrag();
  // The tap that the same release makes still finds the components locked.
  ending_ = stage::Timers::instance().callLater(1, {this, &ScrollManager::endDrag});
}

void ScrollManager::onWheel(stage::WheelEvent& event) {
  for (const auto& scroller : scrollers_)
    if (scroller->stepMe(event.stagePoint(), event.notches())) event.take();
}

void ScrollManager::endDrag() {
  isDragging_ = false;
  // The list is emptied before the loop runs. After a tap this unlocks components that
  // lockComponents() never locked.
  for (const auto& scroller : std::exchange(activeScrollers_, {})) scroller->unlockComponents();
}

}  // namespace common
