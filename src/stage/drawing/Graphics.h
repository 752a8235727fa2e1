#pragma once

#include <cstdint>
#include <functional>
#include <vector>

#include "stage/drawing/Geometry.h"

namespace stage {

// The vector layer of a container: fills and lines, each added over what is there. Colours are 0xRRGGBB.
class Graphics {
 public:
  struct Mark {
    ConvexShape outline;  // of a line: its points in order
    std::uint32_t colour;
    double opacity;
    double thickness = 0;  // 0: a fill
    bool closed = true;
  };

  void fillRectangle(const Rectangle& box, std::uint32_t colour, double opacity = 1);
  // Corner width and height are the diameters of the corner's ellipse.
  void fillRounded(const Rectangle& box, double cornerWidth, double cornerHeight, std::uint32_t colour,
                   double opacity = 1);
  void fillCircle(Point centre, double radius, std::uint32_t colour, double opacity = 1);
  void fill(const ConvexShape& shape, std::uint32_t colour, double opacity = 1);
  // Half of the thickness lies on either side and counts in the extent.
  void outline(const ConvexShape& shape, double thickness, std::uint32_t colour, double opacity = 1);
  void line(Point from, Point to, double thickness, std::uint32_t colour, double opacity = 1);
  void clear();

  const std::vector<Mark>& marks() const { return marks_; }
  const Rectangle& bounds() const { return bounds_; }
  bool contains(Point point) const;

  // Called after every change; the container that owns the layer sets it.
  std::function<void()> onChange;

 private:
  void add(Mark mark);

  std::vector<Mark> marks_;
  Rectangle bounds_;
};

}  // namespace stage
