#include "stage/window/SmoothOutline.h"

namespace stage {

namespace {

constexpr double HALF_RIM = 0.5;
constexpr double NEAR = 0.05;
// Corners sharper than this are cut off, or their rim would stick out.
constexpr double SHARPEST = 0.25;

double distance(const Point& a, const Point& b) { return std::hypot(a.x - b.x, a.y - b.y); }

bool whole(double value) { return std::abs(value - std::round(value)) < 1e-4; }

bool uprightOnWholePixels(const std::vector<Point>& points) {
  if (points.size() != 4) return false;
  for (std::size_t i = 0; i < 4; ++i) {
    const Point& from = points[i];
    const Point& to = points[(i + 1) % 4];
    if (!whole(from.x) || !whole(from.y) || (from.x != to.x && from.y != to.y)) return false;
  }
  return true;
}

// Of length 1, to the right of the way from one point to the next.
Point rightOf(const Point& from, const Point& to) {
  const double length = distance(from, to);
  return {(from.y - to.y) / length, (to.x - from.x) / length};
}

}  // namespace

void tidyClockwise(const std::vector<Point>& outline, std::vector<Point>& corners) {
  corners.clear();
  for (const Point& point : outline)
    if (corners.empty() || distance(point, corners.back()) > NEAR) corners.push_back(point);
  while (corners.size() > 1 && distance(corners.front(), corners.back()) <= NEAR) corners.pop_back();
  double area = 0;
  for (std::size_t i = 0; i < corners.size(); ++i) {
    const Point& next = corners[(i + 1) % corners.size()];
    area += corners[i].x * next.y - next.x * corners[i].y;
  }
  if (corners.size() < 3 || area == 0) corners.clear();
  if (area < 0) std::reverse(corners.begin(), corners.end());
}

void inwardWays(const std::vector<Point>& corners, std::vector<Point>& ways) {
  ways.clear();
  const std::size_t count = corners.size();
  Point before = rightOf(corners[count - 1], corners[0]);
  for (std::size_t i = 0; i < count; ++i) {
    const Point after = rightOf(corners[i], corners[(i + 1) % count]);
    const double reach = std::max(1 + before.x * after.x + before.y * after.y, SHARPEST);
    ways.push_back({(before.x + after.x) / reach, (before.y + after.y) / reach});
    before = after;
  }
}

void SmoothOutline::set(const std::vector<Point>& outline) {
  tidyClockwise(outline, inner);
  outer.clear();
  cover = 1;
  if (inner.empty() || uprightOnWholePixels(inner)) return;

  inwardWays(inner, ways_);
  // What is thinner than the rim has no inside; it is paler instead.
  const double thick = thickness();
  const double inset = std::min(HALF_RIM, thick / 2);
  if (thick < 1) cover = 2 * thick / (thick + 1);
  for (std::size_t i = 0; i < inner.size(); ++i) {
    outer.push_back({inner[i].x - HALF_RIM * ways_[i].x, inner[i].y - HALF_RIM * ways_[i].y});
    inner[i] = {inner[i].x + inset * ways_[i].x, inner[i].y + inset * ways_[i].y};
  }
}

// Twice the way from the middle to the nearest side.
double SmoothOutline::thickness() const {
  Point middle;
  for (const Point& point : inner) {
    middle.x += point.x / static_cast<double>(inner.size());
    middle.y += point.y / static_cast<double>(inner.size());
  }
  double least = std::numeric_limits<double>::infinity();
  for (std::size_t i = 0; i < inner.size(); ++i) {
    const Point side = rightOf(inner[i], inner[(i + 1) % inner.size()]);
    least = std::min(least, side.x * (middle.x - inner[i].x) + side.y * (middle.y - inner[i].y));
  }
  return 2 * std::max(0.0, least);
}

}  // namespace stage
