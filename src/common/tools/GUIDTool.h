#pragma once

#include <string>

namespace common {

struct GUIDTool {
  // 32 upper-case hexadecimal digits in groups of 8-4-4-4-12, made from time, memory in use and chance.
  static std::string create();
};

}  // namespace common
