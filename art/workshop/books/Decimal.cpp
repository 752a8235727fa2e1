#include "workshop/books/Decimal.h"

#include <charconv>
#include <cmath>

namespace workshop {

std::string decimal(double number) {
  char text[32];
  const double rounded = std::round(number * 100) / 100;
  return {text, std::to_chars(text, text + sizeof text, rounded == 0 ? 0 : rounded).ptr};
}

}  // namespace workshop
