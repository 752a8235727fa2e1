#pragma once

#include "common/records/UserVO.h"
#include "common/records/requests/APIRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// Reads one entry of what the server keeps for the student. The reply is the text that was saved.
class UserDataStoreRequest : public APIRequest {
 public:
  explicit UserDataStoreRequest(const std::string& key)
      : APIRequest(QMRequestConsts::getUSER_DATA(key, UserVO::getInstance().id())), key_(key) {}

  std::string lane() const override { return laneOf(key_); }
  // What is read is what was saved last.
  static std::string laneOf(const std::string& key) { return "user data " + key; }

 private:
  std::string key_;
};

}  // namespace common
