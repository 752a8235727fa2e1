#pragma once

#include "stage/drawing/Geometry.h"

namespace stage {

// The way of one finger, or of the mouse with its button held, as the gestures judge it.
struct Stroke {
  int id = 0;
  // All of it, and its last step.
  Point offset;
  Point step;
  // Since the press, in ms.
  double time = 0;
  bool ended = false;

  double length() const { return std::hypot(offset.x, offset.y); }
};

}  // namespace stage
