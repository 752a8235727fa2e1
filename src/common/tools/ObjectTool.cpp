#include "common/tools/ObjectTool.h"

#include <iostream>

#include "common/tools/QMLogger.h"
#include "common/tools/SecretTool.h"

namespace common {

void ObjectTool::traceOutObject(const stage::Value& objToBeTraced, const std::string& header) {
  if (objToBeTraced.isNone()) return;
  QMLogger::bigBreak();
  if (!header.empty()) QMLogger::debug(header);
  const stage::Value masked = SecretTool::masked(objToBeTraced);
  for (const auto& [name, member] : masked.members())
    std::clog << "   " << name << ": " << member.toText() << "\n";
  QMLogger::bigBreak();
}

std::string ObjectTool::returnObject(const stage::Value& objToBeTraced) {
  if (objToBeTraced.isNone()) return "";
  std::string text = "{\n";
  for (const auto& [name, member] : objToBeTraced.members())
    text += "\t" + name + ":" + member.toText() + ",\n";
  return text + "\n}";
}

}  // namespace common
