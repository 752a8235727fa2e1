#pragma once

#include "common/tools/objects/QMTrackEvent.h"

namespace common {

// Where all usage events go: to the device's own tracker, if it has one.
struct QMTracker {
  static void init(const std::string& trackingId);
  static bool isSupported();
  static void trackEvent(const QMTrackEvent& event);
};

}  // namespace common
