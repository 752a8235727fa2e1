#pragma once

#include <string_view>

namespace common {

struct AppVersionNumberComparer {
  // Part by part as numbers; a part that one of them lacks is 0, one that is no number decides nothing.
  static bool isGreaterThanOrEqualTo(std::string_view first, std::string_view second);
};

}  // namespace common
