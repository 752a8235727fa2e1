#pragma once

#include "common/objects/QMTrackEvent.h"

namespace common {

// The device's own counter of usage events. This one stands where the device has none, as on a desktop.
class AnalyticsTracker {
 public:
  virtual ~AnalyticsTracker() = default;
  virtual bool isSupported() const { return false; }
  virtual void create(const std::string& /*trackingId*/) {}
  virtual void trackEvent(const QMTrackEvent& /*event*/) {}
};

}  // namespace common
