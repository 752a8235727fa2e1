#pragma once

#include "common/records/requests/APIProxy.h"

namespace common {

// Base of the proxies whose answers earn the student something.
class EarningProxy : public APIProxy {
 protected:
  using APIProxy::APIProxy;

  // Raises the shown credits and points by what the answer tells, and puts its awards to those that wait to
  // be shown.
  void earn(const APIRequest& answer);
};

}  // namespace common
