#pragma once

#include <vector>

#include "turtleknock/levels/TKPobObject.h"

namespace turtleknock {

// One level: its pieces in the order in which they are placed, the shots that the player has, and the scores
// from which it earns two and three stars.
class TKLevelLayoutObject {
 public:
  // Without anything.
  TKLevelLayoutObject() = default;
  // From the record of a level text. Throws when that holds no list of pieces; numbers that it lacks become
  // not-a-number.
  explicit TKLevelLayoutObject(const stage::Value& record);

  const std::vector<TKPobObject>& levelAr() const { return levelAr_; }
  double numOfShots() const { return numOfShots_; }
  double twoStarThreshold() const { return twoStarThreshold_; }
  double threeStarThreshold() const { return threeStarThreshold_; }

 private:
  std::vector<TKPobObject> levelAr_;
  double numOfShots_ = 0;
  double twoStarThreshold_ = 0;
  double threeStarThreshold_ = 0;
};

}  // namespace turtleknock
