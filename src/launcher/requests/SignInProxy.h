#pragma once

#include "common/records/requests/APIProxy.h"

namespace launcher {

// Base of the calls before somebody is signed in: without a connection they offer no Logout.
class SignInProxy : public common::APIProxy {
 protected:
  using APIProxy::APIProxy;

  bool offersLogout() const override { return false; }
};

}  // namespace launcher
