/*
 * Builds rough ground by breaking a flat line again and again, then shifts it if asked. The range
 * stays the same in each pass, so the short late pieces are as rough as the long early ones.
 */
#include "koalalaunch/terrain/TerrainTools.h"

#include "stage/time/Random.h"

namespace koalalaunch {

using stage::Point;

namespace {

std::vector<Point> broken(const std::vector<Point>& line, double range, double offset) {
  std::vector<Point> finer{line.front()};
  for (std::size_t i = 1; i < line.size(); ++i) {
    const Point& from = line[i - 1];
    const Point& to = line[i];
    const double lift = stage::Random::instance().next() * range + offset;
    // Since y grows downwards, lifting a point means subtracting.
    finer.push_back({(from.x + to.x) / 2, (from.y + to.y) / 2 - lift});
    finer.push_back(to);
  }
  return finer;
}

}  // namespace

PointLine TerrainTools::generateFractalTerrainLine(double width, int iterations, double range, double offset,
                                                   bool normalise) {
  std::vector<Point> points{{0, 0}, {width, 0}};
  for (int i = 0; i < iterations; ++i) points = broken(points, range, offset);
  PointLine line;
  for (const Point& point : points) line.push(point);
  if (!normalise) return line;
  // Measured before the shift: one lift of 3 gives 0, -3, 0, so the height is 3 and the line
  // becomes 3, 0, 3.
  const double height = line.height();
  for (Point& point : line.points()) point.y += height;
  return line;
}

}  // namespace koalalaunch
