#pragma once

#include "common/records/requests/StudentPostRequest.h"

namespace common {

// A student's call that the outbox makes anew from its content. It says for how many seconds it has waited,
// so that an old look doesn't take the place of a newer one.
class LateRequest : public StudentPostRequest {
 public:
  LateRequest(std::string url, const stage::Value& form, std::string lane, double waited)
      : StudentPostRequest(std::move(url), {{"waited", static_cast<int>(waited)}}), lane_(std::move(lane)) {
    if (!form.has("timestamp")) removeTimestamp();
    for (const auto& [name, value] : form.members()) setVariable(name, value);
  }

  bool isKept() const override { return true; }
  std::string lane() const override { return lane_; }

 private:
  std::string lane_;
};

}  // namespace common
