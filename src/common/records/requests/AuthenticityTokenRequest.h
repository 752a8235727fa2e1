#pragma once

#include "common/records/requests/APIRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// The reply is a record with the token in `authtoken`.
class AuthenticityTokenRequest : public APIRequest {
 public:
  AuthenticityTokenRequest() : APIRequest(QMRequestConsts::APP1_AUTHENTICITY_TOKEN()) {}
};

}  // namespace common
