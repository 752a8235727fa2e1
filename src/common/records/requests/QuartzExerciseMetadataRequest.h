#pragma once

#include "common/records/requests/APIPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// What the question server says of these exercises: description, genre, picture.
class QuartzExerciseMetadataRequest : public APIPostRequest {
 public:
  // The ids as texts
  explicit QuartzExerciseMetadataRequest(const stage::List& exerciseIds)
      : APIPostRequest(QMRequestConsts::QUARTZ_EXERCISES_SEARCH()) {
    setJsonBody(stage::Record{{"exercise_ids", exerciseIds}});
  }
};

}  // namespace common
