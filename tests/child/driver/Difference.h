#pragma once

#include "stage/drawing/PixelBuffer.h"

namespace driver {

// Where two pictures of one size differ by more than the tolerance, in 255 shades of each colour.
struct Difference {
  Difference(const stage::PixelBuffer& one, const stage::PixelBuffer& other, int tolerance);

  int pixels = 0;
  // Around them all.
  stage::Rectangle place;
};

}  // namespace driver
