#pragma once

#include "common/records/requests/JWTRequest.h"
#include "common/tools/GUIDTool.h"

namespace common {

// A call that the student's web token allows and that changes something: one JSON record, with the token in
// it. The record has no timestamp, so a key in the header tells the server that it is sent again.
class JWTPostRequest : public JWTRequest {
 public:
  JWTPostRequest(std::string url, stage::Record body)
      : JWTRequest("POST", std::move(url), {}), body_(std::move(body)) {
    setHeader("Idempotency-Key", GUIDTool::create());
  }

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
