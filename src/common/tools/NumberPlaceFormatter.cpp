#include "common/tools/NumberPlaceFormatter.h"

namespace common {

std::string NumberPlaceFormatter::ordinalise(int number) {
  const int lastTwo = number % 100;
  const int last = lastTwo >= 11 && lastTwo <= 13 ? 0 : number % 10;
  const char* ending = last == 1 ? "st" : last == 2 ? "nd" : last == 3 ? "rd" : "th";
  return std::to_string(number) + ending;
}

}  // namespace common
