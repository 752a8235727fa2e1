#pragma once

#include <cstdint>
#include <string>

namespace common {

// A recording as question data names it: its number, its revision and a locale such as "en-au".
struct AudioElement {
  std::uint32_t id;
  std::uint32_t revision;
  std::string locale;
};

}  // namespace common
