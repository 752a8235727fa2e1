#include "common/records/PaidAhead.h"

#include "common/records/UserVO.h"
#include "common/tools/EncryptedStorageTool.h"
#include "common/tools/QMJson.h"

namespace common {

namespace {

std::string storeKey() { return "paid by " + UserVO::getInstance().schoolAndId(); }

}  // namespace

stage::Value PaidAhead::get(const std::string& name) {
  return EncryptedStorageTool::retrieveValue(storeKey()).get(name);
}

void PaidAhead::set(const std::string& name, const stage::Value& value) {
  stage::Value all = EncryptedStorageTool::retrieveValue(storeKey());
  if (!all.isRecord()) all = stage::Value::record();
  all.set(name, value);
  EncryptedStorageTool::storeJSON(storeKey(), QMJson::stringify(all));
}

}  // namespace common
