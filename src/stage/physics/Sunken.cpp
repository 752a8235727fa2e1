#include "stage/physics/Sunken.h"

#include "stage/physics/Vectors.h"

namespace stage {

namespace {

// Keeps what lies on the inner side of the line between two corners of a shape that runs as the library's do.
std::vector<cpVect> cutAt(const std::vector<cpVect>& corners, cpVect from, cpVect to) {
  const auto outside = [&](cpVect corner) { return cpvcross(cpvsub(to, from), cpvsub(corner, from)); };
  std::vector<cpVect> rest;
  for (std::size_t i = 0; i < corners.size(); ++i) {
    const cpVect next = corners[(i + 1) % corners.size()];
    const double here = outside(corners[i]);
    const double there = outside(next);
    if (here >= 0) rest.push_back(corners[i]);
    if ((here < 0) != (there < 0)) rest.push_back(cpvlerp(corners[i], next, here / (here - there)));
  }
  return rest;
}

}  // namespace

Sunken::Sunken(const Shape& shape, const Shape& fluid) {
  std::vector<cpVect> corners = shape.outline();
  const std::vector<cpVect> basin = fluid.outline();
  for (std::size_t i = 0; i < basin.size() && corners.size() > 2; ++i)
    corners = cutAt(corners, basin[i], basin[(i + 1) % basin.size()]);
  if (corners.size() < 3) return;
  const int count = static_cast<int>(corners.size());
  area = cpAreaForPoly(count, corners.data(), 0);
  centre = point(cpCentroidForPoly(count, corners.data()));
}

}  // namespace stage
