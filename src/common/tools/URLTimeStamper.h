#pragma once

#include <string>

#include "stage/time/Clock.h"

namespace common {

// The variable that keeps an answer from coming out of a cache.
struct URLTimeStamper {
  // For an address without a query.
  static std::string getTimeStamp() { return "?timestamp=" + now(); }
  // For an address that has one.
  static std::string getTimeStampAsAdditionalParameter() { return "&timestamp=" + now(); }

 private:
  static std::string now() { return std::to_string(stage::Clock::instance().wallTime()); }
};

}  // namespace common
