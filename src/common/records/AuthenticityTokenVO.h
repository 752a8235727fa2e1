#pragma once

#include <string>

#include "common/tools/Singleton.h"

namespace common {

// The token that form posts to the app server carry back.
class AuthenticityTokenVO : public Singleton<AuthenticityTokenVO> {
 public:
  explicit AuthenticityTokenVO(Token) {}

  const std::string& authenticityToken() const { return authenticityToken_; }
  // An empty text leaves the old token in place.
  void setAuthenticityToken(const std::string& token) {
    if (!token.empty()) authenticityToken_ = token;
  }

 private:
  std::string authenticityToken_;
};

}  // namespace common
