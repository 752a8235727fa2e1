/*
 * Describes the POST that saves a score on a custom list.
 */
#pragma once

#include "common/records/UserVO.h"
#include "common/records/requests/JWTPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace spelling {

// The reply is JSON: {accuracy, credits, points, trophy, prize_wheel}.
class CustomSpellingScoreSavingRequest : public common::JWTPostRequest {
 public:
  // The user's id is no parameter: it is read from the user record when the request is made, so
  // that record must be filled by then.
  CustomSpellingScoreSavingRequest(int correct, int outOf, const std::string& csListId, int gameId)
      : JWTPostRequest(common::QMRequestConsts::getCS_SAVE_SCORE(),
                       {{"correct", correct},
                        {"out_of", outOf},
                        {"_id", csListId},
                        {"game_id", gameId},
                        {"user_id", common::UserVO::getInstance().id()}},
                       true) {}
};

}  // namespace spelling
