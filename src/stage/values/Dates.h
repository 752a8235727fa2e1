#pragma once

#include <cstdint>
#include <string>

// Dates as texts, from the wall time in ms since 1970.
namespace stage::dates {

// In UTC, as 2026-03-05 09:07:00.
std::string timestamp(std::int64_t wallTime);
// The local day, as 5 March 2026.
std::string longDate(std::int64_t wallTime);

}  // namespace stage::dates
