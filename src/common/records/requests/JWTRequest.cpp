#include "common/records/requests/JWTRequest.h"

#include "common/records/UserVO.h"
#include "common/tools/JsonWebTokenMonitor.h"

namespace common {

void JWTRequest::close() {
  ++sending_;
  APIRequest::close();
}

void JWTRequest::send() {
  const auto wanted = [this, sending = sending_] { return sending == sending_; };
  JsonWebTokenMonitor::getInstance().retrieveJsonWebToken(
      UserVO::getInstance().id(),
      {this,
       [this, wanted](const std::string& token) {
         if (!wanted()) return;
         setJsonWebToken(token);
         APIRequest::send();
       }},
      {this, [this, wanted](const std::string& error, int status) {
         if (wanted()) refuse(status, error);
       }});
}

}  // namespace common
