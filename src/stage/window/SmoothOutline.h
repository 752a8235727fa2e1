#pragma once

#include <vector>

#include "stage/drawing/Geometry.h"

namespace stage {

// Takes out corners that lie on each other and runs clockwise on the screen; nothing is left without area.
void tidyClockwise(const std::vector<Point>& outline, std::vector<Point>& corners);

// For each corner of a clockwise convex shape the way inward on which all its sides move by one pixel.
void inwardWays(const std::vector<Point>& corners, std::vector<Point>& ways);

// A convex shape on its way to the window, whose edge fades out over one pixel so that turned and round edges
// look smooth: wholly covered inside `inner`, not at all from `outer` on. An upright box on whole pixels
// needs no such rim and has no `outer`. Both run clockwise and have as many corners.
struct SmoothOutline {
  std::vector<Point> inner;
  std::vector<Point> outer;
  // Less than 1 for what is thinner than a pixel.
  double cover = 1;

  void set(const std::vector<Point>& outline);

 private:
  double thickness() const;

  std::vector<Point> ways_;
};

}  // namespace stage
