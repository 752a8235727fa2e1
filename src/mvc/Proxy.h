#pragma once

#include "mvc/Notifier.h"

namespace mvc {

// Stands in a core, under its name, for data or for a service.
class Proxy : public Notifier {
 public:
  // With a core's key it can send before it is registered.
  explicit Proxy(std::string proxyName, std::string coreKey = {})
      : Notifier(std::move(coreKey)), proxyName_(std::move(proxyName)) {}

  const std::string& proxyName() const { return proxyName_; }

  virtual void onRegister() {}
  virtual void onRemove() {}

 private:
  std::string proxyName_;
};

}  // namespace mvc
