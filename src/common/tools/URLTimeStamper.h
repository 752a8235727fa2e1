#pragma once

#include <cstdint>
#include <string>

namespace common {

// The variable that keeps an answer from coming out of a cache, and by which the server tells one call from
// another.
struct URLTimeStamper {
  // For an address without a query.
  static std::string getTimeStamp() { return "?timestamp=" + std::to_string(nextTime()); }
  // For an address that has one.
  static std::string getTimeStampAsAdditionalParameter() {
    return "&timestamp=" + std::to_string(nextTime());
  }
  // The time in ms since 1970; never the same twice, also within a millisecond.
  static std::int64_t nextTime();
};

}  // namespace common
