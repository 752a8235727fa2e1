#pragma once

#include "stage/physics/Body.h"

namespace stage {

// Two bodies that have begun to touch: the first has the first tag of the listener that hears of it. The
// impulse is what the first one got from the second in the step in which they met; sensors and fluids give
// none.
struct Contact {
  Ref<Body> a;
  Ref<Body> b;
  Point point;
  Point impulse;
};

}  // namespace stage
