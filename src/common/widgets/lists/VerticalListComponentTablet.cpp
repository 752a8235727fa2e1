/*
 * Adds drag and wheel to the list. A press notes where the pointer is, animateMe() lets the
 * content follow it while pressed, and the release turns the mean of the last steps into a glide.
 * isPressed_ lasts from press to release, but isDrag_ stays set afterwards, so that onBtnClick()
 * can drop the click that follows a drag.
 */
#include "common/widgets/lists/VerticalListComponentTablet.h"

#include <cmath>

#include "stage/display/Stage.h"
#include "stage/input/Pointer.h"
#include "stage/input/PointerEvent.h"

namespace common {

using stage::PointerEvent;

namespace {

// A finger that moves less, in design units, taps.
constexpr double DISTANCE_THRESHOLD = 20;
// A glide goes so many drag steps far.
constexpr double GLIDE_STEPS = 3;
// In design units.
constexpr double WAY_OF_A_NOTCH = 80;

}  // namespace

void VerticalListComponentTablet::enableMe() {
  VerticalListComponentShell::enableMe();
  addEventListener(PointerEvent::PRESS, this, &VerticalListComponentTablet::onPress);
  addEventListener(stage::WheelEvent::TURNED, this, &VerticalListComponentTablet::onWheel, true);
}

void VerticalListComponentTablet::disableMe() {
  VerticalListComponentShell::disableMe();
  removeEventListener(PointerEvent::PRESS, this, &VerticalListComponentTablet::onPress);
  removeEventListener(stage::WheelEvent::TURNED, this, &VerticalListComponentTablet::onWheel, true);
  // Ends the press as a release would, which also takes the listener off the stage.
  if (isPressed_) onRelease();
}

void VerticalListComponentTablet::onPress() {
  // Reset before the test for overflow: a list that now fits its frame would otherwise still
  // swallow clicks after an earlier drag.
  isDrag_ = false;
  if (!contentOverflowsMask()) return;
  isPressed_ = true;
  pressPoint_ = stage::Pointer::instance().position();
  lastY_ = pressPoint_.y;
  // Heard on the stage, since the pointer may leave the list before it is released.
  stage()->addEventListener(PointerEvent::RELEASE, this, &VerticalListComponentTablet::onRelease);
}

void VerticalListComponentTablet::animateMe() {
  // Comes before the base method, which places the scroll bar by the new position.
  if (isPressed_) follow(stage::Pointer::instance().position());
  VerticalListComponentShell::animateMe();
}

void VerticalListComponentTablet::follow(stage::Point pointer) {
  if (!isDrag_) {
    const double way = std::hypot(pointer.x - pressPoint_.x, pointer.y - pressPoint_.y);
    // lastY_ is left alone here, so the first step of the drag covers the whole way since the
    // press.
    if (way <= DISTANCE_THRESHOLD * scaleAmount()) return;
    isDrag_ = true;
    speed_.clear();
    stopGlide();
  }
  const double step = pointer.y - std::exchange(lastY_, pointer.y);
  // Cut to whole pixels, so creeping adds nothing to the speed: 12.7 counts as 12 and -0.8 as 0.
  speed_.add(std::trunc(step));
  container().setY(container().y() + step);
}

void VerticalListComponentTablet::onRelease() {
  if (!std::exchange(isPressed_, false)) return;
  if (stage())
    stage()->removeEventListener(PointerEvent::RELEASE, this, &VerticalListComponentTablet::onRelease);
  // A flick may be quicker than a frame.
  if (!isDrag_) follow(stage::Pointer::instance().position());
  // Steps of -12, -18 and -15 have a mean of -15 and carry the content 45 pixels further up. The
  // target has no clamp; springBack() follows when the glide is complete.
  if (isDrag_) glideTo(container().y() + speed_.value() * GLIDE_STEPS, stage::easing::sineOut);
}

void VerticalListComponentTablet::onWheel(stage::WheelEvent& event) {
  if (!contentOverflowsMask()) return;
  event.take();
  glideOn(event.notches() * WAY_OF_A_NOTCH * scaleAmount());
}

void VerticalListComponentTablet::onBtnClick(stage::Event& event) {
  if (isDrag_)
    event.stopPropagation();
  else
    VerticalListComponentShell::onBtnClick(event);
}

}  // namespace common
