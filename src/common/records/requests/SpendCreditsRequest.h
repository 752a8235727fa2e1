#pragma once

#include "common/records/requests/StudentPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

class SpendCreditsRequest : public StudentPostRequest {
 public:
  explicit SpendCreditsRequest(int spent)
      : StudentPostRequest(QMRequestConsts::SPEND_CREDITS(), {{"spent", spent}}) {}
};

}  // namespace common
