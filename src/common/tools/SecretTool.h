#pragma once

#include <string>
#include <string_view>

#include "stage/values/Value.h"

namespace common {

// Keeps secrets out of log lines and error notices. The value of every password, token, jwt, authorization
// and cookie (and of every name that ends in one of these words, whatever its case) becomes "received".
struct SecretTool {
  static constexpr const char* MASK = "received";

  static bool isSecretName(std::string_view name);
  // At every depth, also inside texts that are JSON, addresses or forms. Such a JSON text that does not parse
  // is masked whole. The given value stays as it is.
  static stage::Value masked(const stage::Value& value);
  // In a line of any kind: name=value, name: value, "name": "value".
  static std::string maskedText(std::string_view text);
};

}  // namespace common
