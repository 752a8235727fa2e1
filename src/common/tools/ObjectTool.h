#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

// Reads the members of a record, and writes them out for diagnosis.
struct ObjectTool {
  // A number or a flag too as a text; empty when the record lacks the member.
  static std::string memberText(const stage::Value& record, std::string_view name);

  // To the log, one line a member, secrets masked. Nothing for none.
  static void traceOutObject(const stage::Value& objToBeTraced, const std::string& header = {});
  // As a text; empty for none.
  static std::string returnObject(const stage::Value& objToBeTraced);
};

}  // namespace common
