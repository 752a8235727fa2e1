#pragma once

#include "common/records/requests/APIProxy.h"

namespace arcade {

// Offers a score of the open arcade game to its leaderboard.
class ArcadeSaveScoreProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "ArcadeSaveScoreProxy";

  explicit ArcadeSaveScoreProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void saveScore(double score);
};

}  // namespace arcade
