/*
 * Posts the logout of one user, whose id goes into the request's address.
 */
#pragma once

#include "common/api/APIPostRequest.h"
#include "common/consts/QMRequestConsts.h"

namespace common {

class LogoutRequest : public APIPostRequest {
 public:
  explicit LogoutRequest(int userId) : APIPostRequest(QMRequestConsts::getAPP1_LOGOUT(userId)) {}
};

}  // namespace common
