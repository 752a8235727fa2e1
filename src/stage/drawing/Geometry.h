#pragma once

#include <vector>

namespace stage {

struct Point {
  double x = 0;
  double y = 0;

  bool operator==(const Point&) const = default;
};

// An upright box. Left and top edge belong to it, right and bottom do not.
struct Rectangle {
  double x = 0;
  double y = 0;
  double width = 0;
  double height = 0;

  double right() const { return x + width; }
  double bottom() const { return y + height; }
  bool empty() const { return width <= 0 || height <= 0; }
  bool contains(Point point) const {
    return point.x >= x && point.y >= y && point.x < right() && point.y < bottom();
  }
  // What is empty overlaps nothing.
  bool overlaps(const Rectangle& other) const {
    return x < other.right() && other.x < right() && y < other.bottom() && other.y < bottom() && !empty() &&
           !other.empty();
  }
  // Grows to hold the other one too. Boxes without any extent in both directions are passed over.
  void join(const Rectangle& other);

  bool operator==(const Rectangle&) const = default;
};

// x' = a·x + c·y + tx, y' = b·x + d·y + ty.
struct Matrix {
  double a = 1;
  double b = 0;
  double c = 0;
  double d = 1;
  double tx = 0;
  double ty = 0;

  Point apply(Point point) const { return {a * point.x + c * point.y + tx, b * point.x + d * point.y + ty}; }
  // The smallest upright box around the turned rectangle.
  Rectangle apply(const Rectangle& box) const;
  // What this one does after `first` has been done.
  Matrix after(const Matrix& first) const;
  // Of a flat matrix, which leaves nothing to be seen, the inverse is flat too.
  Matrix inverse() const;
  bool flat() const { return a * d == b * c; }
  bool upright() const { return b == 0 && c == 0; }

  // Each of these is done after all that the matrix does already.
  void translate(double dx, double dy);
  void scale(double sx, double sy);
  void rotate(double radians);

  bool operator==(const Matrix&) const = default;
};

// The outline of a convex shape, for masks and fills.
struct ConvexShape {
  std::vector<Point> points;

  static ConvexShape rectangle(const Rectangle& box);
  // Corner width and height are the diameters of the corner's ellipse.
  static ConvexShape rounded(const Rectangle& box, double cornerWidth, double cornerHeight);
  static ConvexShape circle(Point centre, double radius);

  ConvexShape transformed(const Matrix& matrix) const;
  bool contains(Point point) const;
  Rectangle bounds() const;
};

}  // namespace stage
