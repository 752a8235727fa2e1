#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

// Writes out the members of a record for diagnosis.
struct ObjectTool {
  // To the log, one line a member, secrets masked. Nothing for none.
  static void traceOutObject(const stage::Value& objToBeTraced, const std::string& header = {});
  // As a text; empty for none.
  static std::string returnObject(const stage::Value& objToBeTraced);
};

}  // namespace common
