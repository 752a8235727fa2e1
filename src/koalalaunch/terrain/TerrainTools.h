#pragma once

#include "koalalaunch/terrain/PointLine.h"

namespace koalalaunch {

struct TerrainTools {
  // A rough hill of 2^iterations pieces: each pass breaks every piece in its middle and lifts the new point
  // by the offset and up to the range. Normalised, its top lies at 0, else its ends.
  static PointLine generateFractalTerrainLine(double width, int iterations = 8, double range = 5,
                                              double offset = 0, bool normalise = true);
};

}  // namespace koalalaunch
