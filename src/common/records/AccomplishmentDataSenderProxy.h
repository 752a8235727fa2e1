#pragma once

#include "common/records/EarningProxy.h"
#include "common/tools/events/AccomplishmentEvent.h"

namespace common {

// Sends what the student has achieved, and hands out what the server gives for it.
class AccomplishmentDataSenderProxy : public EarningProxy {
 public:
  static constexpr const char* NAME = "AccomplishmentDataSenderProxy";

  explicit AccomplishmentDataSenderProxy(std::string coreKey) : EarningProxy(NAME, std::move(coreKey)) {}

  // While nobody is signed in nothing is sent, and that counts as done.
  void sendAccomplishment(const AccomplishmentEvent& event);

 private:
  void read(const APIRequest& answer);
};

}  // namespace common
