/*
 * Posts how many credits the student has spent, as the single field "spent".
 */
#pragma once

#include "common/api/StudentPostRequest.h"
#include "common/consts/QMRequestConsts.h"

namespace common {

class SpendCreditsRequest : public StudentPostRequest {
 public:
  explicit SpendCreditsRequest(int spent)
      : StudentPostRequest(QMRequestConsts::SPEND_CREDITS(), {{"spent", spent}}) {}
};

}  // namespace common
