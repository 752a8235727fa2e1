#pragma once

#include "common/records/requests/StudentPostRequest.h"
#include "common/tools/events/AccomplishmentEvent.h"

namespace common {

// Tells the server what the student has achieved. The server knows a call that is sent again by the event's
// token, not by a timestamp.
class AccomplishmentDataRequest : public StudentPostRequest {
 public:
  explicit AccomplishmentDataRequest(const AccomplishmentEvent& event);
  // From what an earlier one has said.
  explicit AccomplishmentDataRequest(const std::string& data);

  bool isKept() const override { return true; }
  std::string lane() const override { return RESULTS; }
};

}  // namespace common
