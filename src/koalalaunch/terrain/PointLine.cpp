/*
 * Keeps points in order of x, which lets heightAtX find the piece around x in one pass from the
 * left.
 */
#include "koalalaunch/terrain/PointLine.h"

#include <algorithm>

#include "common/tools/QMLogger.h"

namespace koalalaunch {

using stage::Point;

void PointLine::push(Point point) {
  // An equal x is let in and makes an upright step. An empty line counts as ending at 0, so a
  // first point left of that is refused.
  if (point.x >= lastPoint().x)
    points_.push_back(point);
  else
    common::QMLogger::warning("Attempted to push a point a linear PointLine that is behind the last point!");
}

double PointLine::height() const {
  double least = 0, most = 0;
  for (const Point& point : points_) {
    least = std::min(least, point.y);
    most = std::max(most, point.y);
  }
  return most - least;
}

double PointLine::heightAtX(double x) const {
  if (x < 0 || x > width()) return 0;
  for (std::size_t i = 1; i < points_.size(); ++i) {
    const Point& from = points_[i - 1];
    const Point& to = points_[i];
    if (x < from.x || x > to.x) continue;
    // Between (0, 0) and (10, 20), x = 5 gives 10. An upright piece has no width to divide by, so
    // its first point counts.
    return from.x == to.x ? from.y : from.y + (to.y - from.y) * (x - from.x) / (to.x - from.x);
  }
  return 0;
}

}  // namespace koalalaunch
