#pragma once

#include "common/frame/commands/ExternalInterfaceController.h"

namespace common {

// The student's credits or points go up or down, by the amount in the body, or are spent.
class CreditsAndPointsController : public ExternalInterfaceController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace common
