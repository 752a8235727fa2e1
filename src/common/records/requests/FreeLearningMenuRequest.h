#pragma once

#include "common/records/requests/APIRequest.h"

namespace common {

// Base of the calls of the learning menu, whose reply has only what the app can show.
class FreeLearningMenuRequest : public APIRequest {
 protected:
  // The key is the server's name for the student's menu.
  FreeLearningMenuRequest(std::string url, const std::string& subjectMenuKey);
};

}  // namespace common
