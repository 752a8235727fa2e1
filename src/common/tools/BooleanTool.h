#pragma once

#include "stage/values/Value.h"

namespace common {

struct BooleanTool {
  // 1, true and yes, whatever their case, against 0, false, no, none and the empty text; all else is false
  // with a warning.
  static bool toBoolean(const stage::Value& value);
  static const char* toTrueFalseString(bool flag) { return flag ? "true" : "false"; }
  static const char* toYesNoString(bool flag) { return flag ? "yes" : "no"; }
};

}  // namespace common
