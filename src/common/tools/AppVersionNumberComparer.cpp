#include "common/tools/AppVersionNumberComparer.h"

#include "stage/values/Text.h"
#include "stage/values/Value.h"

namespace common {

bool AppVersionNumberComparer::isGreaterThanOrEqualTo(std::string_view first, std::string_view second) {
  const auto a = stage::text::split(first, ".");
  const auto b = stage::text::split(second, ".");
  const auto part = [](const auto& parts, std::size_t i) {
    return i < parts.size() ? stage::Value(parts[i]).toNumber() : 0;
  };
  for (std::size_t i = 0; i < std::max(a.size(), b.size()); ++i) {
    if (part(a, i) < part(b, i)) return false;
    if (part(a, i) > part(b, i)) return true;
  }
  return true;
}

}  // namespace common
