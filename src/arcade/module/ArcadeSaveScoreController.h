#pragma once

#include "common/frame/commands/QMController.h"

namespace arcade {

// Sends a score to the leaderboard, when it is one and was reached without a secret code.
class ArcadeSaveScoreController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace arcade
