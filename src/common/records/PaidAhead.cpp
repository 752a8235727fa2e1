#include "common/records/PaidAhead.h"

#include "common/records/UserVO.h"
#include "common/tools/EncryptedStorageTool.h"
#include "common/tools/QMJson.h"

namespace common {

namespace {

std::string storeKey(const std::string& name) {
  return "paid by " + UserVO::getInstance().schoolAndId() + ": " + name;
}

}  // namespace

stage::Value PaidAhead::get(const std::string& name) {
  return EncryptedStorageTool::retrieveValue(storeKey(name));
}

void PaidAhead::set(const std::string& name, const stage::Value& value) {
  if (value.isNone())
    EncryptedStorageTool::remove(storeKey(name));
  else
    EncryptedStorageTool::storeJSON(storeKey(name), QMJson::stringify(value));
}

}  // namespace common
