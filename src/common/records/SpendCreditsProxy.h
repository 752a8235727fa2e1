#pragma once

#include <map>

#include "common/records/requests/APIProxy.h"

namespace common {

// Pays with the student's credits. The student may close the waiting popup, leave the module, sign out or
// close the app meanwhile, and pays once all the same: what was paid and not begun waits for the next thing
// of that price.
class SpendCreditsProxy : public APIProxy {
 public:
  static constexpr const char* NAME = "SpendCreditsProxy";

  explicit SpendCreditsProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  // SPEND_CREDITS_SUCCESS tells that it is paid. The shown credits go down when the server has accepted.
  static void spendCredits(mvc::Facade& core, int amount);
  // Whether such a payment is under way, or made ahead: the student has agreed to it already.
  static bool isAgreed(int amount);
  // Also when nobody knows whether the credits that are missing were paid for it.
  static bool canPay(int amount);
  // Whether the answer to such a payment is missing: it may have been made.
  static bool isUnanswered(int amount);
  // How many such payments have led to nothing yet.
  static int paidAhead(int amount);

 private:
  // None when nothing is under way.
  static stage::Ref<SpendCreditsProxy> payingFor(int amount);
  void pay(int amount);
  void onPaid(const APIRequest& answer, int amount);
  void onFailure(const APIRequest& request, int amount);

  // By amount, the core that waits for it.
  std::map<int, std::string> underWay_;
};

}  // namespace common
