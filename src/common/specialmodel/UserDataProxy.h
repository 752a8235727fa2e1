#pragma once

#include <deque>
#include <map>

#include "common/api/APIProxy.h"

namespace common {

// Reads and saves what games keep for the student on the server: one text a key. The calls of one key go out
// one after the other, so that none overtakes another.
class UserDataProxy : public APIProxy {
 public:
  static constexpr const char* NAME = "UserDataProxy";

  explicit UserDataProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  // RECEIVED_USER_DATA brings the answer.
  void requestUserData(const std::string& key);
  void saveUserData(const std::string& key, const std::string& data);

 private:
  struct Call {
    stage::Ref<APIRequest> request;
    Ends ends;
  };

  void enqueue(const std::string& key, const stage::Ref<APIRequest>& request, Ends ends);
  void sendFirst(const std::string& key);
  void sendNext(const std::string& key);

  // With the one that is under way.
  std::map<std::string, std::deque<Call>> queues_;
};

}  // namespace common
