#pragma once

#include <source_location>
#include <string>

#include "stage/values/Value.h"

namespace common {

// The system's own error. It is never thrown: whoever meets a failure hands one to QMLogger::error().
struct QMError {
  // For a value that a choice does not know; the extra values name it, most often under "sw".
  static constexpr const char* SWITCH_NOT_FOUND = "Switch not found";

  explicit QMError(std::string text, std::source_location place = std::source_location::current())
      : message(std::move(text)), where(place) {}

  // As it stands in a notice: {type, message, backtrace: [{file, line, function}]}.
  stage::Value toValue() const;

  std::string message;
  std::source_location where;
};

}  // namespace common
