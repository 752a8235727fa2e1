#pragma once

#include "common/records/requests/APIPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

class LogoutRequest : public APIPostRequest {
 public:
  explicit LogoutRequest(int userId) : APIPostRequest(QMRequestConsts::getAPP1_LOGOUT(userId)) {}
};

}  // namespace common
