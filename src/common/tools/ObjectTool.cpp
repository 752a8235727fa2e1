#include "common/tools/ObjectTool.h"

#include <iostream>

#include "common/tools/QMLogger.h"
#include "common/tools/SecretTool.h"

namespace common {

std::string ObjectTool::memberText(const stage::Value& record, std::string_view name) {
  const stage::Value& member = record.get(name);
  return member.isNone() ? "" : member.toText();
}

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
