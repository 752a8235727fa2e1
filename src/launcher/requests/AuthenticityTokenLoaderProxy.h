#pragma once

#include "launcher/requests/SignInProxy.h"

namespace launcher {

// Fetches the token that the sign-in has to carry.
class AuthenticityTokenLoaderProxy : public SignInProxy {
 public:
  static constexpr const char* NAME = "AuthenticityTokenLoaderProxy";

  explicit AuthenticityTokenLoaderProxy(std::string coreKey) : SignInProxy(NAME, std::move(coreKey)) {}

  void loadAuthToken();

 private:
  void onToken(const common::APIRequest& request);
};

}  // namespace launcher
