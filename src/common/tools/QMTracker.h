#pragma once

#include <memory>

#include "common/tools/AnalyticsTracker.h"

namespace common {

// Where all usage events go.
struct QMTracker {
  static void init(const std::string& trackingId);
  static bool isSupported();
  static void trackEvent(const QMTrackEvent& event);

  // Puts another device's tracker, or a recorder, in the place of the present one.
  static void setTracker(std::unique_ptr<AnalyticsTracker> tracker);
};

}  // namespace common
