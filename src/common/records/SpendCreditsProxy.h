#pragma once

#include <set>

#include "common/records/requests/APIProxy.h"

namespace common {

// Pays with the student's credits. The student may close the waiting popup or leave the module meanwhile, and
// pays once all the same.
class SpendCreditsProxy : public APIProxy {
 public:
  static constexpr const char* NAME = "SpendCreditsProxy";

  explicit SpendCreditsProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  // SPEND_CREDITS_SUCCESS tells that it is paid. The shown credits go down when the server has accepted.
  static void spendCredits(mvc::Facade& core, int amount);
  // Whether such a payment of this core is under way, or made ahead: the student has agreed to it already.
  static bool isAgreed(const mvc::Facade& core, int amount);

 private:
  // None when nothing is under way.
  static stage::Ref<SpendCreditsProxy> payingFor(const mvc::Facade& core, int amount);
  void pay(int amount);
  void onPaid(const APIRequest& answer, int amount);

  std::set<int> underWay_;
};

}  // namespace common
