#pragma once

#include <string>

#include "stage/time/Clock.h"
#include "stage/values/Dates.h"

namespace common {

struct DateTool {
  // The local day, as 5 March 2026.
  static std::string getDate() { return stage::dates::longDate(stage::Clock::instance().wallTime()); }
};

}  // namespace common
