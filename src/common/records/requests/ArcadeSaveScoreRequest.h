#pragma once

#include "common/records/requests/StudentPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

class ArcadeSaveScoreRequest : public StudentPostRequest {
 public:
  ArcadeSaveScoreRequest(int gameId, double score)
      : StudentPostRequest(QMRequestConsts::ARCADE_SAVE_SCORE(), {{"gameId", gameId}, {"score", score}}) {}

  bool isKept() const override { return true; }
};

}  // namespace common
