#pragma once

#include <vector>

#include "stage/window/SmoothOutline.h"

namespace stage {

// A convex piece of something that is being painted. `cover` says how much of it is seen at a corner.
struct Corner {
  double x;
  double y;
  double cover;
};
using Patch = std::vector<Corner>;

Rectangle boundsOf(const Patch& patch);

// Keeps what lies where a·x + b·y + c is not negative.
struct HalfPlane {
  double a;
  double b;
  double c;

  double at(double x, double y) const { return a * x + b * y + c; }
};

// Gives false when nothing is left of the patch.
bool cut(Patch& patch, const HalfPlane& keep);

// Cuts patches to a mask's shape, exactly and at any angle; near the mask's edge they fade out.
//
// The shape is taken apart into convex pieces: one for its inside, and a narrow strip along each side for the
// rim. A patch is cut by each piece's sides, one half-plane after the other, and what is left is painted for
// itself. In a strip the cover of a corner is its distance from the outer edge, divided by the rim's width;
// the graphics card fills in between, so the edge fades evenly. Neighbouring pieces share a line, and both
// cuts find the very same points on it, so no ground shines through. Most patches lie wholly inside: they are
// painted as they are.
class MaskCutter {
 public:
  explicit MaskCutter(const SmoothOutline& outline);

  // Calls use(const Patch&) with every part of the patch that shows through the mask.
  template <class Use>
  void apply(const Patch& patch, Use&& use) const {
    if (pieces_.empty() || !reach_.overlaps(boundsOf(patch))) return;
    if (holds(patch)) {
      use(patch);
      return;
    }
    for (const Piece& piece : pieces_) {
      Patch part = patch;
      if (reduce(part, piece)) use(part);
    }
  }

 private:
  struct Piece {
    Rectangle box;
    std::vector<HalfPlane> sides;
    HalfPlane cover;
  };

  void add(const std::vector<Point>& corners, const HalfPlane& cover);
  // Whether the patch lies where nothing is taken from it.
  bool holds(const Patch& patch) const;
  static bool reduce(Patch& patch, const Piece& piece);

  // The inside first, then the pieces of the rim.
  std::vector<Piece> pieces_;
  Rectangle reach_;
};

}  // namespace stage
