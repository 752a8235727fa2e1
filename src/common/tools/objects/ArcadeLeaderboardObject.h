#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

// One row of an arcade game's leaderboard; the date is as the server writes it.
struct ArcadeLeaderboardObject {
  double score;
  std::string userId;
  std::string userName;
  std::string date;

  std::string toString() const {
    return "Score: " + stage::numberText(score) + ", userId: " + userId + ", userName: " + userName +
           ", date: " + date;
  }
};

}  // namespace common
