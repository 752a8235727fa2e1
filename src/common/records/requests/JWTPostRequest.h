#pragma once

#include "common/records/requests/JWTRequest.h"

namespace common {

// A call that the student's web token allows and that changes something: one JSON record, with the token in
// it.
class JWTPostRequest : public JWTRequest {
 public:
  JWTPostRequest(std::string url, stage::Record body, bool isKept = false)
      : JWTRequest("POST", std::move(url), {}), body_(std::move(body)), isKept_(isKept) {}

  bool savesProgress() const override { return true; }
  bool isKept() const override { return isKept_; }
  std::string lane() const override { return isKept_ ? RESULTS : ""; }
  stage::Value content() const override { return stage::Record{{"path", path()}, {"record", body_}}; }

 protected:
  void setJsonWebToken(const std::string& token) override {
    stage::Value body = body_.copy();
    body.set("authorization", token);
    setJsonBody(body);
  }

 private:
  const stage::Value body_;
  const bool isKept_;
};

}  // namespace common
