#pragma once

#include "common/frame/commands/QMController.h"

namespace common {

// The student has achieved something: an AccomplishmentEvent.
class AccomplishmentController : public QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace common
