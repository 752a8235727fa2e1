#pragma once

#include <chipmunk/chipmunk.h>

#include "stage/drawing/Geometry.h"

namespace stage {

// Between our points and the physics library's. Only code of this folder includes it.
inline cpVect vector(Point point) { return cpv(point.x, point.y); }
inline Point point(cpVect vector) { return {vector.x, vector.y}; }

}  // namespace stage
