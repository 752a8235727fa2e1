#pragma once

#include "common/records/requests/APIRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// The reply is XML: the <questions> of a spelling list.
class SpellingDataRequest : public APIRequest {
 public:
  SpellingDataRequest(bool isCustomList, int listId)
      : APIRequest(isCustomList ? QMRequestConsts::getCUSTOM_SPELLING_LISTS(listId)
                                : QMRequestConsts::getSPELLING_LISTS(listId)) {}
};

}  // namespace common
