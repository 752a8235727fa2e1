#pragma once

#include "common/records/requests/APIProxy.h"

namespace common {

// Base of the proxies whose answers earn the student something.
class EarningProxy : public APIProxy {
 protected:
  using APIProxy::APIProxy;

  // What waits in the outbox goes first: a prize among it would take the spin that this result wins.
  void start() override;

  // What the server says to a result: it tells the result's token, or its trophy where the words are the
  // student's own. Throws a std::runtime_error for any other yes, as something in between has said it.
  static stage::Value answerTo(const APIRequest& result);
  // Raises the shown credits and points by what the answer tells, and puts its awards to those that wait to
  // be shown.
  void earn(const APIRequest& answer);
};

}  // namespace common
