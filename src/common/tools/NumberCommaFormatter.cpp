#include "common/tools/NumberCommaFormatter.h"

#include <cmath>

#include "stage/values/Value.h"

namespace common {

std::string NumberCommaFormatter::formatNumberWithCommas(double number) {
  const std::string text = stage::numberText(std::abs(number));
  const auto point = text.find('.');
  std::string whole = text.substr(0, point);
  if (std::isfinite(number))
    for (int place = static_cast<int>(whole.size()) - 3; place > 0; place -= 3) whole.insert(place, ",");
  std::string fraction = point == std::string::npos ? "" : text.substr(point);
  if (fraction.size() == 2) fraction += "0";
  return (number < 0 ? "-" : "") + whole + fraction;
}

}  // namespace common
