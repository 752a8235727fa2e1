#pragma once

#include "common/records/requests/StudentPostRequest.h"
#include "common/records/requests/UserDataStoreRequest.h"

namespace common {

// Saves one entry of what the server keeps for the student. Another device may have saved more, so it first
// reads what is stored, and sends both joined.
class SaveUserDataRequest : public StudentPostRequest {
 public:
  // `data` is a JSON text.
  SaveUserDataRequest(const std::string& key, const std::string& data);

  void close() override;
  bool isKept() const override { return true; }
  std::string lane() const override { return UserDataStoreRequest::laneOf(key_); }
  bool include(const stage::Value& older) override;

 protected:
  void send() override;

 private:
  void sendJoined(const APIRequest& stored);
  void joinWith(const stage::Value& other);

  std::string key_;
  std::string data_;
  stage::Ref<UserDataStoreRequest> reading_;
};

}  // namespace common
