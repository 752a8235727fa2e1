#include "common/tools/QMTracker.h"

#include "common/tools/BooleanTool.h"
#include "common/tools/QMLogger.h"
#include "stage/device/Tracker.h"

namespace common {

void QMTracker::init(const std::string& trackingId) {
  if (isSupported() && !trackingId.empty()) stage::Tracker::instance().create(trackingId);
}

bool QMTracker::isSupported() { return stage::Tracker::exists() && stage::Tracker::instance().isSupported(); }

void QMTracker::trackEvent(const QMTrackEvent& event) {
  QMLogger::debug(std::string("Tracking enabled: ") + BooleanTool::toTrueFalseString(isSupported()) + " " +
                  event.toString());
  if (isSupported())
    stage::Tracker::instance().send(event.category(), event.action(), event.label(), event.value(),
                                    event.extraParams());
}

}  // namespace common
