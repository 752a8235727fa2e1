#pragma once

#include <string>

#include "stage/time/Service.h"
#include "stage/values/Value.h"

namespace stage {

// The device's own service for usage events. Linux has none; a device that has one derives from this.
class Tracker : public Service<Tracker> {
 public:
  virtual ~Tracker() = default;

  virtual bool isSupported() const { return false; }
  virtual void create(const std::string& /*trackingId*/) {}
  // `label` may be empty, `value` not-a-number, `extra` none.
  virtual void send(const std::string& /*category*/, const std::string& /*action*/,
                    const std::string& /*label*/, double /*value*/, const Value& /*extra*/) {}
};

}  // namespace stage
