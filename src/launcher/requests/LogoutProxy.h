#pragma once

#include "common/records/requests/APIProxy.h"

namespace launcher {

// Tells the server that the student leaves. When that fails the student stays signed in, and may try again;
// who is no longer signed in there leaves at once.
class LogoutProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "LogoutProxy";

  explicit LogoutProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void logoutUser();

 protected:
  void handleLapsedLogin() override;

 private:
  void onLoggedOut();
};

}  // namespace launcher
