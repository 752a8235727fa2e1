#include "common/tools/BooleanTool.h"

#include "common/tools/QMLogger.h"
#include "stage/values/Text.h"

namespace common {

bool BooleanTool::toBoolean(const stage::Value& value) {
  const std::string given = value.isNone() ? "" : value.toText();
  const std::string text = stage::text::lowerCase(given);
  if (text == "1" || text == "true" || text == "yes") return true;
  if (!text.empty() && text != "0" && text != "false" && text != "no")
    QMLogger::warning("value: " + given + " was not a valid string to pass into BooleanTool.toBoolean");
  return false;
}

}  // namespace common
