#pragma once

#include <string_view>
#include <vector>

#include "stage/drawing/Geometry.h"

namespace penpen {

// One sensor of a level object, measured from its middle: a circle around it, or an area between corners.
struct PobShape {
  double radius = 0;
  std::vector<stage::Point> corners;
};

// What all level objects of one item type share. Their shapes are the same at every scale of the picture.
struct PobKind {
  std::string_view itemType;
  const char* artClass;
  // From the middle of the shapes to that of the picture.
  stage::Point pictureOffset;
  std::vector<PobShape> shapes;
  bool isObstacle = false;
  bool bobs = false;

  static const std::vector<PobKind>& all();
  // None for any other text.
  static const PobKind* find(std::string_view itemType);
};

}  // namespace penpen
