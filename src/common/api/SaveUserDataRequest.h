#pragma once

#include "common/api/StudentPostRequest.h"
#include "common/consts/QMRequestConsts.h"

namespace common {

class SaveUserDataRequest : public StudentPostRequest {
 public:
  SaveUserDataRequest(const std::string& key, const std::string& data)
      : StudentPostRequest(QMRequestConsts::USER_DATA_STORE(), {{"name", key}, {"data", data}}) {}
};

}  // namespace common
