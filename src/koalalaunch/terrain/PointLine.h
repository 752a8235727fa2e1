#pragma once

#include <vector>

#include "stage/drawing/Geometry.h"

namespace koalalaunch {

// A line from left to right; y grows downwards. What lies beside it has height 0.
class PointLine {
 public:
  // A point left of the last one is refused, with a warning.
  void push(stage::Point point);

  std::vector<stage::Point>& points() { return points_; }
  const std::vector<stage::Point>& points() const { return points_; }
  // (0, 0) for an empty line.
  stage::Point lastPoint() const { return points_.empty() ? stage::Point{} : points_.back(); }

  double width() const { return points_.empty() ? 0 : points_.back().x - points_.front().x; }
  // From the highest to the lowest point, with 0 among them.
  double height() const;
  // The line's y there, 0 being its left end.
  double heightAtX(double x) const;

 private:
  std::vector<stage::Point> points_;
};

}  // namespace koalalaunch
