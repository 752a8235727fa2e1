#pragma once

#include "common/records/requests/APIRequest.h"

namespace common {

// A call that the student's web token allows. It fetches one before each sending, as an old one no longer
// counts.
class JWTRequest : public APIRequest {
 public:
  explicit JWTRequest(std::string url, Variables variables = {}) : APIRequest(std::move(url), variables) {}

  void close() override;

 protected:
  using APIRequest::APIRequest;

  void send() override;
  virtual void setJsonWebToken(const std::string& token) { setVariable("authorization", token); }

 private:
  // Tells a token that is still wanted from one for a sending that was closed.
  int sending_ = 0;
};

}  // namespace common
