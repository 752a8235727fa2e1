#pragma once

#include "launcher/requests/SignInProxy.h"

namespace launcher {

// Signs a student in and fills the records of the student.
class LoginProxy : public SignInProxy {
 public:
  static constexpr const char* NAME = "LoginProxy";

  explicit LoginProxy(std::string coreKey) : SignInProxy(NAME, std::move(coreKey)) {}

  void beginLogin(const std::string& userName, const std::string& password);

 private:
  void accept(const stage::Value& student, const std::string& userName, const std::string& password);
  // The server's reply says why.
  void refuse(const stage::Value& error);
  void onFailure();
};

}  // namespace launcher
