#include "server/web/Json.h"

using nlohmann::json;

json readJson(const std::string& text) {
  constexpr int DEEPEST = 32;
  bool isShallow = true;
  const auto look = [&](int depth, json::parse_event_t, const json&) {
    return isShallow = isShallow && depth <= DEEPEST;
  };
  json value = json::parse(text, look, false);
  if (!isShallow || value.is_discarded()) return nullptr;
  return value;
}
