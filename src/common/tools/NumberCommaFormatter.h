#pragma once

#include <string>

namespace common {

struct NumberCommaFormatter {
  // 2020.5 as 2,020.50.
  static std::string formatNumberWithCommas(double number);
};

}  // namespace common
