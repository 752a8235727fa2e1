#pragma once

#include "common/records/requests/APIRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// The reply is a record with one of `exercise`, `extract`, `question` or `lesson`.
class QuestionDataRequest : public APIRequest {
 public:
  explicit QuestionDataRequest(const std::string& resourceID)
      : APIRequest(QMRequestConsts::getQUARTZ_QUESTION_DATA(resourceID)) {}
};

}  // namespace common
