#include "stage/drawing/Geometry.h"

#include <numbers>

namespace stage {

namespace {

constexpr int CORNER_STEPS = 16;

// Two corners meet in one point, but for the last digits; a side between them would run in any direction.
bool same(Point a, Point b) { return std::abs(a.x - b.x) + std::abs(a.y - b.y) < 1e-9; }

}  // namespace

void Rectangle::join(const Rectangle& other) {
  if (other.width <= 0 && other.height <= 0) return;
  if (width <= 0 && height <= 0) {
    *this = other;
    return;
  }
  const double left = std::min(x, other.x);
  const double top = std::min(y, other.y);
  width = std::max(right(), other.right()) - left;
  height = std::max(bottom(), other.bottom()) - top;
  x = left;
  y = top;
}

Rectangle Matrix::apply(const Rectangle& box) const {
  if (upright()) {
    const Point from = apply(Point{box.x, box.y});
    const double width = a * box.width;
    const double height = d * box.height;
    return {width < 0 ? from.x + width : from.x, height < 0 ? from.y + height : from.y, std::abs(width),
            std::abs(height)};
  }
  return ConvexShape::rectangle(box).transformed(*this).bounds();
}

Matrix Matrix::after(const Matrix& first) const {
  return {a * first.a + c * first.b, b * first.a + d * first.b,        a * first.c + c * first.d,
          b * first.c + d * first.d, a * first.tx + c * first.ty + tx, b * first.tx + d * first.ty + ty};
}

Matrix Matrix::inverse() const {
  if (flat()) return {0, 0, 0, 0, -tx, -ty};
  const double determinant = a * d - b * c;
  const Matrix turned{d / determinant, -b / determinant, -c / determinant, a / determinant, 0, 0};
  const Point back = turned.apply(Point{tx, ty});
  return {turned.a, turned.b, turned.c, turned.d, -back.x, -back.y};
}

void Matrix::translate(double dx, double dy) {
  tx += dx;
  ty += dy;
}

void Matrix::scale(double sx, double sy) { *this = Matrix{sx, 0, 0, sy, 0, 0}.after(*this); }

void Matrix::rotate(double radians) {
  const double sine = std::sin(radians);
  const double cosine = std::cos(radians);
  *this = Matrix{cosine, sine, -sine, cosine, 0, 0}.after(*this);
}

ConvexShape ConvexShape::rectangle(const Rectangle& box) {
  return {{{box.x, box.y}, {box.right(), box.y}, {box.right(), box.bottom()}, {box.x, box.bottom()}}};
}

ConvexShape ConvexShape::rounded(const Rectangle& box, double cornerWidth, double cornerHeight) {
  const double rx = std::min(cornerWidth, box.width) / 2;
  const double ry = std::min(cornerHeight, box.height) / 2;
  if (rx <= 0 || ry <= 0) return rectangle(box);
  const Point centres[] = {{box.right() - rx, box.y + ry},
                           {box.right() - rx, box.bottom() - ry},
                           {box.x + rx, box.bottom() - ry},
                           {box.x + rx, box.y + ry}};
  ConvexShape shape;
  for (int corner = 0; corner < 4; ++corner) {
    for (int step = 0; step <= CORNER_STEPS; ++step) {
      const double angle = (corner - 1 + static_cast<double>(step) / CORNER_STEPS) * std::numbers::pi / 2;
      const Point point{centres[corner].x + rx * std::cos(angle), centres[corner].y + ry * std::sin(angle)};
      if (shape.points.empty() || !same(shape.points.back(), point)) shape.points.push_back(point);
    }
  }
  if (same(shape.points.front(), shape.points.back())) shape.points.pop_back();
  return shape;
}

ConvexShape ConvexShape::circle(Point centre, double radius) {
  return rounded({centre.x - radius, centre.y - radius, 2 * radius, 2 * radius}, 2 * radius, 2 * radius);
}

ConvexShape ConvexShape::transformed(const Matrix& matrix) const {
  ConvexShape shape;
  shape.points.reserve(points.size());
  for (const Point& point : points) shape.points.push_back(matrix.apply(point));
  return shape;
}

bool ConvexShape::contains(Point point) const {
  bool left = false;
  bool right = false;
  for (std::size_t i = 0; i < points.size(); ++i) {
    const Point& from = points[i];
    const Point& to = points[(i + 1) % points.size()];
    const double side = (to.x - from.x) * (point.y - from.y) - (to.y - from.y) * (point.x - from.x);
    left |= side > 0;
    right |= side < 0;
  }
  return left != right;
}

Rectangle ConvexShape::bounds() const {
  if (points.empty()) return {};
  Point low = points.front();
  Point high = low;
  for (const Point& point : points) {
    low = {std::min(low.x, point.x), std::min(low.y, point.y)};
    high = {std::max(high.x, point.x), std::max(high.y, point.y)};
  }
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

}  // namespace stage
