#pragma once

#include <string>
#include <string_view>

#include "stage/events/Object.h"
#include "stage/events/Ref.h"
#include "stage/values/Value.h"

namespace mvc {

class Facade;

// Base of all that sends notifications into a core. It belongs to its core from the moment it is given the
// key, also before it is registered and after it was removed; once the core itself has gone, sending has no
// effect.
class Notifier : public stage::Object {
 public:
  // Returns when every receiver has run.
  virtual void sendNotification(std::string_view name, const stage::Value& body = {},
                                std::string_view type = {});

  // None when the core has been removed, or no key was given yet.
  Facade* facade() const;
  const std::string& coreKey() const { return coreKey_; }

 protected:
  Notifier() = default;
  explicit Notifier(std::string coreKey) : coreKey_(std::move(coreKey)) {}

 private:
  friend class Facade;
  void joinCore(Facade* core);

  std::string coreKey_;
  mutable stage::Weak<Facade> core_;
  mutable bool joined_ = false;
};

}  // namespace mvc
