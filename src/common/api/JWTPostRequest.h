#pragma once

#include "common/api/JWTRequest.h"

namespace common {

// A call that the student's web token allows and that changes something: one JSON record, with the token in
// it.
class JWTPostRequest : public JWTRequest {
 public:
  JWTPostRequest(std::string url, stage::Record body)
      : JWTRequest("POST", std::move(url), {}), body_(std::move(body)) {}

  bool savesProgress() const override { return true; }

 protected:
  void setJsonWebToken(const std::string& token) override {
    body_.set("authorization", token);
    setJsonBody(body_);
  }

 private:
  stage::Value body_;
};

}  // namespace common
