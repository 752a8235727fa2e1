#pragma once

#include "common/records/requests/APIProxy.h"
#include "customspelling/requests/CSRequest.h"

namespace customspelling {

// Sends one kind of request behind its please-wait popup, and tells the core what came of it.
class CSProxy : public common::APIProxy {
 public:
  CSProxy(const CSRequest& request, std::string coreKey)
      : APIProxy(request.proxyName, std::move(coreKey)), request_(request) {}

  // With the body of its notification.
  void send(const stage::Value& body);

 private:
  const CSRequest& request_;
};

}  // namespace customspelling
