#include "stage/values/Dates.h"

#include <ctime>

namespace stage::dates {

namespace {

constexpr const char* MONTHS[] = {"January", "February", "March",     "April",   "May",      "June",
                                  "July",    "August",   "September", "October", "November", "December"};

std::time_t seconds(std::int64_t wallTime) { return static_cast<std::time_t>(std::floor(wallTime / 1000.0)); }

}  // namespace

std::string timestamp(std::int64_t wallTime) {
  const std::time_t time = seconds(wallTime);
  std::tm parts{};
  gmtime_r(&time, &parts);
  char text[64];
  return std::string(text, std::strftime(text, sizeof(text), "%Y-%m-%d %H:%M:%S", &parts));
}

std::string longDate(std::int64_t wallTime) {
  const std::time_t time = seconds(wallTime);
  std::tm parts{};
  localtime_r(&time, &parts);
  return std::to_string(parts.tm_mday) + " " + MONTHS[parts.tm_mon] + " " +
         std::to_string(parts.tm_year + 1900);
}

}  // namespace stage::dates
