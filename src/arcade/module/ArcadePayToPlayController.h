#pragma once

#include "common/frame/commands/QMController.h"

namespace arcade {

// Asks whether the student wants to pay for a play, unless the last payment has not led to one yet. The
// module's mediator takes the answer.
class ArcadePayToPlayController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace arcade
