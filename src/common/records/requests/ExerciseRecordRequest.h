#pragma once

#include "common/records/requests/APIPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// Opens the question server's record of an exercise. The reply is that record; its `id` goes with every
// answer.
class ExerciseRecordRequest : public APIPostRequest {
 public:
  ExerciseRecordRequest(int userId, const std::string& exerciseId)
      : APIPostRequest(QMRequestConsts::QUARTZ_EXERCISE_RECORDS()) {
    setJsonBody(stage::Record{{"exercise_id", exerciseId}, {"user_id", userId}});
  }
};

}  // namespace common
