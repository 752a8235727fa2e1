#pragma once

#include "stage/physics/Shape.h"

namespace stage {

// The part of a shape that lies within another one.
struct Sunken {
  Sunken(const Shape& shape, const Shape& fluid);

  double area = 0;
  Point centre;
};

}  // namespace stage
