#pragma once

#include "common/records/requests/APIRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// The reply is a record with the oldest version that may sign in, in `min_version`.
class MinAppVersionRequest : public APIRequest {
 public:
  MinAppVersionRequest() : APIRequest(QMRequestConsts::APP1_MIN_APP_VERSION()) {}
};

}  // namespace common
