#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

// Numbers from 0 up with zeros in front: at least two, three or four digits.
struct NumberDigitFormatter {
  static std::string formatNumberToTens(double number) { return padded(number, {10}); }
  static std::string formatNumberToHundreds(double number) { return padded(number, {10, 100}); }
  static std::string formatNumberToThousands(double number) { return padded(number, {10, 100, 1000}); }

 private:
  static std::string padded(double number, std::initializer_list<double> bounds) {
    std::string zeros;
    for (double bound : bounds)
      if (number < bound) zeros += "0";
    return zeros + stage::numberText(number);
  }
};

}  // namespace common
