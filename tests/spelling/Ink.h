#pragma once

#include "stage/display/Snapshot.h"

namespace spelling {

// The first and the last row of pixels on which the object shows anything, counted from its place.
inline std::pair<int, int> inkedRows(const stage::DisplayObject& object) {
  constexpr int SIDE = 200;
  const auto buffer = stage::make<stage::PixelBuffer>(SIDE, SIDE);
  stage::drawInto(*buffer, object);
  std::pair rows{SIDE, 0};
  for (int place = 0; place < SIDE * SIDE; ++place)
    if (buffer->pixels()[place]) rows = {std::min(rows.first, place / SIDE), place / SIDE};
  return rows;
}

}  // namespace spelling
