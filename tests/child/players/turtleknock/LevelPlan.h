#pragma once

#include <map>
#include <string>
#include <vector>

#include "turtleknock/levels/TKLevelLayoutObject.h"

namespace players {

// What a level of the first world has to hold.
struct LevelPlan {
  int shots;
  int twoStar;
  int threeStar;
  double furthestX;
  // By sprite key.
  std::map<std::string, int> pieces;

  static const std::vector<LevelPlan> WORLD_01;

  // What the level does otherwise.
  std::vector<std::string> faults(const turtleknock::TKLevelLayoutObject& level) const;
};

}  // namespace players
