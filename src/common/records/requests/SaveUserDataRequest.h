#pragma once

#include "common/records/requests/StudentPostRequest.h"
#include "common/records/requests/UserDataStoreRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

class SaveUserDataRequest : public StudentPostRequest {
 public:
  SaveUserDataRequest(const std::string& key, const std::string& data)
      : StudentPostRequest(QMRequestConsts::USER_DATA_STORE(), {{"name", key}, {"data", data}}), key_(key) {}

  std::string lane() const override { return UserDataStoreRequest::laneOf(key_); }

 private:
  std::string key_;
};

}  // namespace common
