#pragma once

#include "common/records/requests/APIProxy.h"

namespace arcade {

// Fetches the best scores of the open arcade game into ArcadeModuleVO, and tells by LEADERBOARD_LOADED.
class ArcadeLeaderboardProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "ArcadeLeaderboardProxy";
  static constexpr const char* LEADERBOARD_LOADED = "ArcadeModuleFacade.leaderboardLoaded";

  explicit ArcadeLeaderboardProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void loadLeaderboard();
};

}  // namespace arcade
