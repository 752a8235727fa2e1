#pragma once

#include "common/records/AuthenticityTokenVO.h"
#include "common/records/UserVO.h"
#include "common/records/requests/APIPostRequest.h"

namespace common {

// A call that changes something for the signed-in student. It gets the token of the sign-in at each sending.
class StudentPostRequest : public APIPostRequest {
 public:
  bool savesProgress() const override { return true; }

 protected:
  // `userName` is what the address calls the student's id.
  StudentPostRequest(std::string url, Variables variables, const char* userName = "user_id")
      : APIPostRequest(std::move(url), variables) {
    setVariable(userName, UserVO::getInstance().id());
  }

  void send() override {
    setVariable("authenticity_token", AuthenticityTokenVO::getInstance().authenticityToken());
    APIPostRequest::send();
  }
};

}  // namespace common
