#include "common/tools/QMURLEncoder.h"

#include "stage/values/Text.h"

namespace common {

namespace {

std::string escaped(std::string_view text) {
  std::string result;
  for (char character : text) {
    switch (character) {
      case '&': result += "%26"; break;
      case '=': result += "%3D"; break;
      case '+': result += "%2B"; break;
      case '#': result += "%23"; break;
      case '?': result += "%3F"; break;
      default: result += character;
    }
  }
  return result;
}

void add(std::string& pairs, const std::string& name, const stage::Value& value) {
  if (value.isNone()) return;
  if (value.isList()) {
    for (std::size_t i = 0; i < value.size(); ++i) {
      const stage::Value& item = value.items()[i];
      add(pairs, name + "[" + std::to_string(i) + "]", item.isNone() ? stage::Value("null") : item);
    }
  } else if (value.isRecord()) {
    for (const auto& [key, member] : value.members()) add(pairs, name + "[" + escaped(key) + "]", member);
  } else {
    pairs += (pairs.empty() ? "" : "&") + name + "=" + escaped(value.toText());
  }
}

}  // namespace

std::string QMURLEncoder::urlEncodeObject(const stage::Value& record, const std::string& objectName) {
  std::string pairs;
  add(pairs, escaped(objectName), record);
  return stage::text::replaced(stage::text::replaced(pairs, "%5B", "["), "%5D", "]");
}

}  // namespace common
