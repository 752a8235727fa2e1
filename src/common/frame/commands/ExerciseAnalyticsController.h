#pragma once

#include "common/frame/commands/QMController.h"

namespace common {

// An exercise was begun, left or finished: an ExerciseAnalyticsEvent.
class ExerciseAnalyticsController : public QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace common
