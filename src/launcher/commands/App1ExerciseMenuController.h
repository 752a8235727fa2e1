#pragma once

#include "common/frame/commands/QMController.h"

namespace launcher {

// An exercise, its results, the prize wheel or a minigame is over: back to the menu that the exercise came
// from.
class App1ExerciseMenuController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace launcher
