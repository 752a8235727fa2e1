#pragma once

#include "turtleknock/levels/TKLevelLayoutObject.h"

namespace turtleknock {

// The one rule that turns the points of a passed round into stars.
struct TKLevelStarCalculator {
  // 0 to 3; 0 with an error when a number is none.
  static int calculateLevelStarRating(double levelScore, const TKLevelLayoutObject& levelLayoutObject);
};

}  // namespace turtleknock
