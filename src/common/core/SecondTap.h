#pragma once

#include "stage/display/Stage.h"

namespace common {

// Small fingers often tap twice. When the first tap closes or moves what it hit, something else comes under the
// finger, which the second one doesn't mean.
struct SecondTap {
  // To be called before the change: for a moment, taps on the pointer's place do nothing.
  static void ignore(stage::Stage* stage);
};

}  // namespace common
