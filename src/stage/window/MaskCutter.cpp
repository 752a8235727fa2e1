#include "stage/window/MaskCutter.h"

namespace stage {

namespace {

// The side of the line from one point to the next on which a clockwise shape lies, in pixels from the line.
HalfPlane rightOf(const Point& from, const Point& to) {
  const double length = std::hypot(to.x - from.x, to.y - from.y);
  const double a = (from.y - to.y) / length;
  const double b = (to.x - from.x) / length;
  return {a, b, -a * from.x - b * from.y};
}

}  // namespace

Rectangle boundsOf(const Patch& patch) {
  double left = patch[0].x, right = left, top = patch[0].y, bottom = top;
  for (const Corner& corner : patch) {
    left = std::min(left, corner.x);
    right = std::max(right, corner.x);
    top = std::min(top, corner.y);
    bottom = std::max(bottom, corner.y);
  }
  return {left, top, right - left, bottom - top};
}

bool cut(Patch& patch, const HalfPlane& keep) {
  static std::vector<double> distances;
  static Patch rest;
  distances.clear();
  bool any = false;
  bool all = true;
  for (const Corner& corner : patch) {
    distances.push_back(keep.at(corner.x, corner.y));
    any |= distances.back() > 0;
    all &= distances.back() >= 0;
  }
  if (!any || all) return any;

  rest.clear();
  for (std::size_t i = 0; i < patch.size(); ++i) {
    const std::size_t next = (i + 1) % patch.size();
    if (distances[i] >= 0) rest.push_back(patch[i]);
    if ((distances[i] < 0) == (distances[next] < 0)) continue;
    // Neighbours that are cut along one line must find the very same point on it, or the ground shines
    // through.
    const bool swapped = std::pair(patch[next].x, patch[next].y) < std::pair(patch[i].x, patch[i].y);
    const std::size_t from = swapped ? next : i;
    const std::size_t to = swapped ? i : next;
    const double part = distances[from] / (distances[from] - distances[to]);
    const auto between = [part](double a, double b) { return a + (b - a) * part; };
    rest.push_back({between(patch[from].x, patch[to].x), between(patch[from].y, patch[to].y),
                    between(patch[from].cover, patch[to].cover)});
  }
  patch.assign(rest.begin(), rest.end());
  return patch.size() > 2;
}

MaskCutter::MaskCutter(const SmoothOutline& outline) {
  const auto& [inner, outer, cover] = std::tie(outline.inner, outline.outer, outline.cover);
  if (inner.empty()) return;
  if (outer.empty()) {
    add(inner, {0, 0, cover});
    return;
  }
  // Where the shape bends within less than the rim's width its inner corners lie crosswise; the sides taken
  // from the outer ones still hold.
  pieces_.push_back({ConvexShape{outer}.bounds(), {}, {0, 0, cover}});
  for (std::size_t i = 0; i < outer.size(); ++i) {
    const std::size_t next = (i + 1) % outer.size();
    const HalfPlane edge = rightOf(outer[i], outer[next]);
    const double width = edge.at(inner[i].x, inner[i].y);
    pieces_.front().sides.push_back({edge.a, edge.b, edge.c - width});
    add({inner[i], outer[i], outer[next], inner[next]},
        {edge.a * cover / width, edge.b * cover / width, edge.c * cover / width});
  }
}

void MaskCutter::add(const std::vector<Point>& corners, const HalfPlane& cover) {
  Piece piece{ConvexShape{corners}.bounds(), {}, cover};
  for (std::size_t i = 0; i < corners.size(); ++i) {
    const Point& next = corners[(i + 1) % corners.size()];
    if (std::hypot(next.x - corners[i].x, next.y - corners[i].y) > 1e-6)
      piece.sides.push_back(rightOf(corners[i], next));
  }
  reach_.join(piece.box);
  pieces_.push_back(std::move(piece));
}

bool MaskCutter::holds(const Patch& patch) const {
  const Piece& inside = pieces_.front();
  if (inside.cover.c < 1) return false;
  for (const HalfPlane& side : inside.sides)
    for (const Corner& corner : patch)
      if (side.at(corner.x, corner.y) < 0) return false;
  return true;
}

bool MaskCutter::reduce(Patch& patch, const Piece& piece) {
  if (!piece.box.overlaps(boundsOf(patch))) return false;
  for (const HalfPlane& side : piece.sides)
    if (!cut(patch, side)) return false;
  for (Corner& corner : patch) corner.cover *= std::clamp(piece.cover.at(corner.x, corner.y), 0.0, 1.0);
  return true;
}

}  // namespace stage
