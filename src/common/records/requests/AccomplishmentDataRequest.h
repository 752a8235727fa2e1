#pragma once

#include "common/records/requests/StudentPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// `data` is the JSON text of {type, token, accomplishments, and name or exercise_key}. The server knows a
// call that is sent again by that token, not by a timestamp.
class AccomplishmentDataRequest : public StudentPostRequest {
 public:
  explicit AccomplishmentDataRequest(const std::string& data)
      : StudentPostRequest(QMRequestConsts::ACCOMPLISHMENTS(), {{"data", data}}) {
    removeTimestamp();
  }

  bool isKept() const override { return true; }
};

}  // namespace common
