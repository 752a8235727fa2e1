#pragma once

#include "common/records/requests/APIRequest.h"

namespace common {

// A call that changes something on the server: a form with these variables and a timestamp.
class APIPostRequest : public APIRequest {
 public:
  explicit APIPostRequest(std::string url, Variables variables = {})
      : APIRequest("POST", std::move(url), variables) {}
};

}  // namespace common
