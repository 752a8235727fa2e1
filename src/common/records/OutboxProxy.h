#pragma once

#include "common/records/EarningProxy.h"

namespace common {

// Sends what waits in the outbox. The student sees nothing of it but what it has earned.
class OutboxProxy : public EarningProxy {
 public:
  static constexpr const char* NAME = "OutboxProxy";

  explicit OutboxProxy(std::string coreKey) : EarningProxy(NAME, std::move(coreKey)) {}

  // In that core, when a student is signed in and there is something.
  static void sendWaiting(mvc::Facade& core);

 protected:
  void onAllAnswered() override;
  // It waits for another time.
  void handleNoInternetConnection() override { dispose(); }
};

}  // namespace common
