#include "common/frame/commands/ExerciseAnalyticsController.h"

#include "common/records/ExerciseAnalyticsProxy.h"
#include "mvc/Facade.h"

namespace common {

void ExerciseAnalyticsController::execute(const mvc::Notification& notification) {
  if (const auto* event = notification.body.as<ExerciseAnalyticsEvent>())
    facade()->obtainProxy<ExerciseAnalyticsProxy>()->send(*event);
}

}  // namespace common
