#pragma once

#include "common/records/requests/APIRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// The reply is XML: <leaderboard> with one <leader score="" user_id="" name="" date=""> each.
class ArcadeLeaderboardRequest : public APIRequest {
 public:
  ArcadeLeaderboardRequest(int userId, int gameId)
      : APIRequest(QMRequestConsts::getARCADE_LEADERBOARD(userId, gameId)) {}
};

}  // namespace common
