#pragma once

namespace common {

// What stands in a field that has not been set.
struct UnassignedConsts {
  static constexpr int NUM = -1;
  static constexpr const char* STR = "";
};

}  // namespace common
