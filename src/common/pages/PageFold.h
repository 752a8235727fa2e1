#pragma once

#include "stage/drawing/Geometry.h"

namespace common {

// How the paper of an open book lies while one page turns by its lower outer corner. Points are in the axes
// of the spread: the left page begins at (0, 0), the spine stands at the page's width.
class PageFold {
 public:
  enum class Way { FORWARD, BACK };

  struct Pose {
    stage::Point place;
    // Degrees.
    double rotation;
  };

  PageFold(Way way, double pageWidth, double pageHeight)
      : way_(way), pageWidth_(pageWidth), pageHeight_(pageHeight) {}

  // Where the corner lies when it is pulled towards the pointer. Paper does not stretch.
  stage::Point cornerHeldAt(stage::Point pointer) const;

  // Of a sheet whose right edge runs through its origin: it covers the side of the fold on which the spine
  // is. The page is seen only there.
  Pose keptSide(stage::Point corner) const;
  // Of the page's other side, which lies folded over, from its upper left corner.
  Pose otherSide(stage::Point corner) const;

  // How far a corner that was let go is from the lower outer corner of the left or the right page, measured
  // along both axes together.
  double wayLeft(stage::Point corner, bool left) const;
  // One step of that length on this way.
  stage::Point movedOn(stage::Point corner, bool left, double step) const;

 private:
  // Degrees between the fold and the spine.
  double tilt(stage::Point corner) const;
  double outerEdge(bool left) const { return left ? 0 : 2 * pageWidth_; }

  Way way_;
  double pageWidth_;
  double pageHeight_;
};

}  // namespace common
