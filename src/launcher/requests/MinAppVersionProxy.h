#pragma once

#include "launcher/requests/SignInProxy.h"

namespace launcher {

// Asks the server whether this version of the app may still sign in. It stays in the core until that is
// known; with a version that is too old, for good.
class MinAppVersionProxy : public SignInProxy {
 public:
  static constexpr const char* NAME = "MinAppVersionProxy";

  explicit MinAppVersionProxy(std::string coreKey) : SignInProxy(NAME, std::move(coreKey)) {}

  void loadMinVersionNum();

 protected:
  void onAllAnswered() override;

 private:
  void onVersion(const common::APIRequest& request);

  bool isTooOld_ = false;
};

}  // namespace launcher
