#pragma once

#include "common/api/APIRequest.h"
#include "common/consts/QMRequestConsts.h"
#include "common/specialmodel/UserVO.h"

namespace common {

// Reads one entry of what the server keeps for the student. The reply is the text that was saved.
class UserDataStoreRequest : public APIRequest {
 public:
  explicit UserDataStoreRequest(const std::string& key)
      : APIRequest(QMRequestConsts::getUSER_DATA(key, UserVO::getInstance().id())) {}
};

}  // namespace common
