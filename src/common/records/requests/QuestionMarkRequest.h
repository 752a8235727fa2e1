#pragma once

#include "common/records/requests/APIPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// Has the answers to one question marked. The reply is a record with `result`: -1 unreadable, 0 wrong, 1
// correct.
class QuestionMarkRequest : public APIPostRequest {
 public:
  // A record id may be none. `answers` are {id, answer}, in the order of the question; `completedIn` are the
  // seconds since the last marking.
  QuestionMarkRequest(unsigned questionId, const stage::Value& recordId, const stage::Value& answers,
                      int completedIn)
      : APIPostRequest(QMRequestConsts::getQUARTZ_MARK_QUESTION(questionId)) {
    setJsonBody(stage::Record{{"record_id", recordId}, {"data", answers}, {"completed_in", completedIn}});
  }
};

}  // namespace common
