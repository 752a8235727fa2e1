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
//
// Each corner moves half a pixel inward for `inner` and half a pixel outward for `outer`, along the way on
// which both its sides move by as much; very sharp corners move less, or their rim would stick out. Between
// the two the cover falls from 1 to 0, which is what a pixel cut in half by the true edge would show. What is
// thinner than a pixel has no inside: its inner corners meet in the middle, and it is drawn paler instead.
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
