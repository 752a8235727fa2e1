#pragma once

#include "common/records/requests/APIProxy.h"

namespace common {

// Pays with the student's credits.
class SpendCreditsProxy : public APIProxy {
 public:
  static constexpr const char* NAME = "SpendCreditsProxy";

  explicit SpendCreditsProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  // The shown credits go down when the server has accepted.
  void spendCredits(int amount);
};

}  // namespace common
