#pragma once

#include "common/widgets/menus/AAGestureMenu.h"

namespace common {

// A column of items. While all of them fit it stands on the lower edge of its window.
class VerticalGestureMenu : public AAGestureMenu {
 public:
  explicit VerticalGestureMenu(double maskWidth = 0, double maskHeight = 0, double margin = 0,
                               int maxItems = 0)
      : AAGestureMenu(Axis::Y, maskWidth, maskHeight, margin, maxItems) {
    setLockOrientation(LOCK_END);
  }
};

}  // namespace common
