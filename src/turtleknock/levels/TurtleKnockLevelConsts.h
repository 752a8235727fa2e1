#pragma once

#include "turtleknock/levels/TKLevelLayoutObject.h"

namespace turtleknock {

// All levels of the game. Each is a text in a file below this folder, which the build puts into the program.
struct TurtleKnockLevelConsts {
  using World = std::vector<TKLevelLayoutObject>;

  // Three worlds of twenty levels. Read from the texts at the first call.
  static const std::vector<World>& ALL_WORLDS_AR();
};

// How many there are.
int worldCount();
// 0 for a world that doesn't exist.
int levelsOf(int worldNum);

}  // namespace turtleknock
