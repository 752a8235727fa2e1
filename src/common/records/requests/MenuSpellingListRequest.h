#pragma once

#include "common/records/requests/APIRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// The reply is XML: a spelling list, for its words.
class MenuSpellingListRequest : public APIRequest {
 public:
  explicit MenuSpellingListRequest(const std::string& listId)
      : APIRequest(QMRequestConsts::getSPELLING_LISTS(listId)) {}
};

}  // namespace common
