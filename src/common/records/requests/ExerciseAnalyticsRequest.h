#pragma once

#include "common/records/requests/StudentPostRequest.h"
#include "common/tools/QMJson.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "common/tools/objects/ExerciseAnalyticsEvent.h"

namespace common {

class ExerciseAnalyticsRequest : public StudentPostRequest {
 public:
  explicit ExerciseAnalyticsRequest(const ExerciseAnalyticsEvent& event)
      : StudentPostRequest(
            QMRequestConsts::EXERCISE_ANALYTICS(),
            {{"exercise_data", QMJson::stringify(stage::Record{{"score_type", event.scoreType()},
                                                               {"subject", event.subject()},
                                                               {"exercise_type", event.exerciseType()},
                                                               {"exe_id", event.exeId()},
                                                               {"finish_result", event.finishResult()},
                                                               {"guid", event.timestamp()}})}},
            "student_id") {}

  bool savesProgress() const override { return false; }
};

}  // namespace common
