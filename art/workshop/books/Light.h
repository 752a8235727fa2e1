#pragma once

#include "workshop/books/Colour.h"

namespace workshop {

// What the hour and the weather of a page do to the colours of its parts.
struct Light {
  Colour tint{255, 255, 255};
  Colour haze{255, 255, 255};
  double thickness = 0;  // of the haze: 0 for none, 1 for nothing else

  Colour on(const Colour& colour) const { return colour.times(tint).mixed(haze, thickness); }
  // A share of this light: with 0 all colours stay as they are.
  Light softened(double share) const {
    return {Colour{255, 255, 255}.mixed(tint, share), haze, thickness * share};
  }
  Light hazier(double more) const { return {tint, haze, thickness + (1 - thickness) * more}; }
};

}  // namespace workshop
