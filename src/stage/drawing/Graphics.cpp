#include "stage/drawing/Graphics.h"

namespace stage {

namespace {

bool nearLine(Point point, Point from, Point to, double distance) {
  const double dx = to.x - from.x;
  const double dy = to.y - from.y;
  const double length = dx * dx + dy * dy;
  const double along = length > 0 ? ((point.x - from.x) * dx + (point.y - from.y) * dy) / length : 0;
  const double part = std::clamp(along, 0.0, 1.0);
  return std::hypot(point.x - from.x - part * dx, point.y - from.y - part * dy) <= distance;
}

bool touches(const Graphics::Mark& mark, Point point) {
  if (mark.thickness == 0) return mark.outline.contains(point);
  const auto& points = mark.outline.points;
  const std::size_t lines = mark.closed ? points.size() : points.size() - 1;
  for (std::size_t i = 0; i < lines; ++i)
    if (nearLine(point, points[i], points[(i + 1) % points.size()], mark.thickness / 2)) return true;
  return false;
}

}  // namespace

void Graphics::fillRectangle(const Rectangle& box, std::uint32_t colour, double opacity) {
  fill(ConvexShape::rectangle(box), colour, opacity);
}

void Graphics::fillRounded(const Rectangle& box, double cornerWidth, double cornerHeight,
                           std::uint32_t colour, double opacity) {
  fill(ConvexShape::rounded(box, cornerWidth, cornerHeight), colour, opacity);
}

void Graphics::fillCircle(Point centre, double radius, std::uint32_t colour, double opacity) {
  fill(ConvexShape::circle(centre, radius), colour, opacity);
}

void Graphics::fill(const ConvexShape& shape, std::uint32_t colour, double opacity) {
  add({shape, colour, opacity});
}

void Graphics::outline(const ConvexShape& shape, double thickness, std::uint32_t colour, double opacity) {
  add({shape, colour, opacity, thickness, true});
}

void Graphics::line(Point from, Point to, double thickness, std::uint32_t colour, double opacity) {
  add({{{from, to}}, colour, opacity, thickness, false});
}

void Graphics::clear() {
  if (marks_.empty()) return;
  marks_.clear();
  bounds_ = {};
  if (onChange) onChange();
}

bool Graphics::contains(Point point) const {
  return std::any_of(marks_.begin(), marks_.end(),
                     [point](const Mark& mark) { return touches(mark, point); });
}

void Graphics::add(Mark mark) {
  Rectangle box = mark.outline.bounds();
  const double rim = mark.thickness / 2;
  box = {box.x - rim, box.y - rim, box.width + 2 * rim, box.height + 2 * rim};
  bounds_.join(box);
  marks_.push_back(std::move(mark));
  if (onChange) onChange();
}

}  // namespace stage
