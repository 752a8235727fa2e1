#pragma once

#include <map>

#include "common/records/requests/APIRequest.h"
#include "common/tools/Singleton.h"

namespace common {

// Purchases and the like whose answer never came, so that nobody knows whether the server has done them. Who
// asks for the same again sends the same call, and the server does it once.
class OpenCalls : public Singleton<OpenCalls> {
 public:
  explicit OpenCalls(Token) {}

  // Before the first sending. What changes or deletes a list does no harm when it is done twice.
  void open(APIRequest& call);
  // The server has said yes, or no.
  void close(const APIRequest& call);

 private:
  // By what the call says.
  std::map<std::string, std::string> keys_;
};

}  // namespace common
