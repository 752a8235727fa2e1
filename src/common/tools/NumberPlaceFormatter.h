#pragma once

#include <string>

namespace common {

struct NumberPlaceFormatter {
  // 1st, 2nd, 3rd, 4th, 11th, …
  static std::string ordinalise(int number);
};

}  // namespace common
