#pragma once

#include "common/records/requests/APIProxy.h"

namespace shop {

// Base of the requests that outlive the visit. Who leaves the shop while one is under way has paid all the
// same, and wears the new look tomorrow.
class LastingProxy : public common::APIProxy {
 public:
  void dispose() override {
    APIProxy::dispose();
    self_ = nullptr;
  }

 protected:
  using APIProxy::APIProxy;

  void send(const stage::Ref<common::APIRequest>& request, Ends ends) {
    self_ = this;
    APIProxy::send(request, std::move(ends));
  }

 private:
  // Until all is answered, or the student signs out.
  stage::Ref<LastingProxy> self_;
};

}  // namespace shop
