#pragma once

#include <string>
#include <vector>

namespace knocks {

using Shots = std::vector<double>;

// How a round went.
struct Outcome {
  bool isPassed = false;
  double points = 0;
  int stars = 0;
};

// What is known of a level.
struct Findings {
  // Wrong with the level before the first shot; empty for a sound one.
  std::string fault;
  Shots best;
  Outcome ofBest;
  // Whether the best shots still pass half a degree off, up and down.
  bool isSteady = false;
  // Passes, but not as well; half a degree off, too, when the best ones don't.
  Shots clumsy;
  // That were ever left.
  int fewestTurtles = 99;
  // Of players who fire anywhere, how many pass.
  double luck = 0;
};

// Wrong with the level before the first shot; empty for a sound one.
std::string faultOf(const std::string& levelText);

// By which angles the first shot brings each turtle into the water.
void showFirstShots(const std::string& levelText, int processes);

// How a round with these shots goes.
Outcome playShots(const std::string& levelText, const Shots& shots);

// Whether these shots pass as they are, and half a degree too low and too high.
bool isSteady(const std::string& levelText, const Shots& shots, int processes);

// Of players who fire all their shots anywhere, how many pass.
double luckOf(const std::string& levelText, int processes);

// Of players who aim at the turtles, how many pass.
double skillOf(const std::string& levelText, int processes);

// Shots that pass also half a degree off, up and down; empty when none are found.
Shots findSteadyShots(const std::string& levelText, int processes);

// Looks for the shots that pass the level. Every try goes on from a copy of this process, so none is played
// twice; that many copies run at once.
Findings findShots(const std::string& levelText, int processes);

}  // namespace knocks
