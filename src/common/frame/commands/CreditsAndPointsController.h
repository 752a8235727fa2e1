#pragma once

#include "common/frame/commands/QMController.h"

namespace common {

// The student's credits or points go up or down, by the amount in the body, or are spent.
class CreditsAndPointsController : public QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace common
