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
  void start() override { APIProxy::start(); }
  void onAllAnswered() override;
  // It waits for another time, unless a new result waits behind it.
  void handleNoInternetConnection() override;

 private:
  // While a new result waited.
  int silences_ = 0;
};

}  // namespace common
