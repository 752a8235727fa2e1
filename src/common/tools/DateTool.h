#pragma once

#include <string>

#include "stage/time/Clock.h"
#include "stage/values/Dates.h"

namespace common {

struct DateTool {
  // The local day, as 5 March 2026.
  static std::string getDate() { return stage::dates::longDate(stage::Clock::instance().wallTime()); }
  // Whether that time of day is no longer ago than so many ms. One that lies ahead, since the clock was set
  // back, counts as long ago.
  static bool isRecent(double time, double milliseconds) {
    const double age = stage::Clock::instance().wallTime() - time;
    return age >= 0 && age <= milliseconds;
  }
};

}  // namespace common
