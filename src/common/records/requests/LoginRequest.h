#pragma once

#include "common/records/AuthenticityTokenVO.h"
#include "common/records/requests/APIPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// The reply is the student's record, or {error: {user: what to tell the student}}.
class LoginRequest : public APIPostRequest {
 public:
  LoginRequest(const std::string& username, const std::string& password)
      : APIPostRequest(QMRequestConsts::APP1_LOGIN(),
                       {{"login", username},
                        {"password", password},
                        {"authenticity_token", AuthenticityTokenVO::getInstance().authenticityToken()}}) {}
};

}  // namespace common
