#pragma once

#include "stage/values/Json.h"

namespace common {

// The one way from JSON to values and back.
struct QMJson {
  // Throws a stage::JsonError for what is no JSON: a server's reply may be anything.
  static stage::Value parse(std::string_view text) { return stage::json::parse(text); }
  static std::string stringify(const stage::Value& value) { return stage::json::write(value); }
};

}  // namespace common
