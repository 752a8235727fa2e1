#pragma once

#include <map>
#include <string>
#include <vector>

namespace players {

// The shots that are known to pass the levels, in degrees above the horizon.
struct KnownShots {
  // Earns three stars.
  std::vector<double> best;
  // Only passes.
  std::vector<double> clumsy;
};

// By level, as "world1/01". It stands in tests/turtleknock/levels/shots.txt, one level a line.
class ShotsTable : public std::map<std::string, KnownShots> {
 public:
  ShotsTable();
  void write() const;
};

}  // namespace players
