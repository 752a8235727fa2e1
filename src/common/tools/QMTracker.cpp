#include "common/tools/QMTracker.h"

#include "common/tools/BooleanTool.h"
#include "common/tools/QMLogger.h"

namespace common {

namespace {

std::unique_ptr<AnalyticsTracker>& installed() {
  static auto tracker = std::make_unique<AnalyticsTracker>();
  return tracker;
}

}  // namespace

void QMTracker::init(const std::string& trackingId) {
  if (isSupported() && !trackingId.empty()) installed()->create(trackingId);
}

bool QMTracker::isSupported() { return installed()->isSupported(); }

void QMTracker::trackEvent(const QMTrackEvent& event) {
  QMLogger::debug(std::string("Tracking enabled: ") + BooleanTool::toTrueFalseString(isSupported()) + " " +
                  event.toString());
  if (isSupported()) installed()->trackEvent(event);
}

void QMTracker::setTracker(std::unique_ptr<AnalyticsTracker> tracker) { installed() = std::move(tracker); }

}  // namespace common
