#pragma once

#include "common/records/requests/APIProxy.h"

namespace common {

// Reads and saves what games keep for the student on the server: one text a key.
class UserDataProxy : public APIProxy {
 public:
  static constexpr const char* NAME = "UserDataProxy";

  explicit UserDataProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  // RECEIVED_USER_DATA brings the answer.
  void requestUserData(const std::string& key);
  void saveUserData(const std::string& key, const std::string& data);
};

}  // namespace common
