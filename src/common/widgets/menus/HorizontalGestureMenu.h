#pragma once

#include "common/widgets/menus/AAGestureMenu.h"

namespace common {

// A row of items. A vertical flick over it is left to what lies around it.
class HorizontalGestureMenu : public AAGestureMenu {
 public:
  explicit HorizontalGestureMenu(double maskWidth = 0, double maskHeight = 0, double margin = 0,
                                 int maxItems = 0)
      : AAGestureMenu(Axis::X, maskWidth, maskHeight, margin, maxItems) {
    setLockOrientation(LOCK_START);
    verticalSwipe_->setMinimumSpeed(10);
    pan().waitFor(verticalSwipe_);
    swipe().waitFor(verticalSwipe_);
  }

 private:
  stage::Ref<stage::SwipeGesture> verticalSwipe_ =
      stage::make<stage::SwipeGesture>(this, stage::Gesture::VERTICAL);
};

}  // namespace common
