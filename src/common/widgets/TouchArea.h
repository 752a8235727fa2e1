#pragma once

#include "stage/display/Container.h"

namespace common {

// Small fingers tap beside what they mean. An unseen shape takes these taps too.
struct TouchArea {
  // So far to both sides of the box, and above and below it.
  static void widen(stage::Container& object, const stage::Rectangle& box, double beside, double above) {
    object.graphics().fillRectangle(
        {box.x - beside, box.y - above, box.width + 2 * beside, box.height + 2 * above}, 0, 0);
  }
};

}  // namespace common
