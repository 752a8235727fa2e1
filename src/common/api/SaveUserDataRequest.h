/*
 * Saves one entry of the student's data as a name and its text. The key is also kept apart from
 * the body, because lane() needs it later.
 */
#pragma once

#include "common/api/StudentPostRequest.h"
#include "common/api/UserDataStoreRequest.h"
#include "common/consts/QMRequestConsts.h"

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
