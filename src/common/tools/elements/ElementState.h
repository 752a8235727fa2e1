#pragma once

#include <string>

#include "common/tools/elements/ExerciseElementConstants.h"

namespace common {

// How far a question, or one of its answer parts, has come: not answered, ready to be marked, right or wrong.
// See ExerciseElementConstants.
class ElementState {
 public:
  // The holder's name stands in error reports.
  explicit ElementState(const char* holder) : holder_(holder) {}

  const std::string& get() const { return state_; }
  // Reports what is no such state and stays as it is.
  void set(std::string_view state);

 private:
  const char* holder_;
  std::string state_ = ExerciseElementConstants::STATE_DEFAULT;
};

}  // namespace common
