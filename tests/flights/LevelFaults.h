#pragma once

#include <map>
#include <string>
#include <vector>

#include "penpen/levels/LevelConsts.h"

namespace flights {

// What a level has to hold.
struct LevelPlan {
  const char* name;
  common::PobObject endPortal;
  // Without the portal.
  std::map<std::string_view, int> counts;

  static const std::vector<LevelPlan> ALL;
};

// What is wrong with a level's records: their number, order, places and scales. Levels are counted from 1.
std::vector<std::string> faultsOfRecords(int levelNum, penpen::Level level);

// What is wrong with flying it: it can't be won, something can't be taken on the way, or it is won by flying
// straight on.
std::vector<std::string> faultsOfFlights(int levelNum, penpen::Level level);

// How often a player of this level is taken to press or let go, in frames.
int rhythm(int levelNum);
// How far he stays away from obstacles.
double clearance(int levelNum);

}  // namespace flights
