#pragma once

#include "common/frame/commands/QMController.h"

namespace turtleknock {

// Begins the chosen level when an attempt is left; else offers new ones, to those who can pay.
class TurtleKnockPayToPlayController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

// Goes on to the next level, or to the next world. After the last one the student chooses.
class TurtleKnockNextLevelController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace turtleknock
