#include "common/records/UserDataVOShell.h"

#include "common/tools/QMJson.h"
#include "stage/values/Text.h"

namespace common {

void UserDataVOShell::decode(const std::string& data) {
  const stage::Value stored = stage::text::isBlank(data) ? stage::Value() : QMJson::parse(data);
  dataObj_ = stored.isRecord() ? stored : stage::Value::record();
}

stage::Value UserDataVOShell::encode() const {
  return stage::Record{{"key", key()}, {"data", QMJson::stringify(dataObj_)}};
}

}  // namespace common
