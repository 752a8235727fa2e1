#include "common/records/requests/OpenCalls.h"

#include "common/tools/QMJson.h"

namespace common {

namespace {

std::string wishOf(const APIRequest& call) {
  stage::Value content = call.content();
  if (content.has("form")) stage::Value(content.get("form")).remove("timestamp");
  return QMJson::stringify(content);
}

}  // namespace

void OpenCalls::open(APIRequest& call) {
  if (call.content().get("record").has("_method")) return;
  call.setKey(keys_.emplace(wishOf(call), call.key()).first->second);
}

void OpenCalls::close(const APIRequest& call) { keys_.erase(wishOf(call)); }

}  // namespace common
