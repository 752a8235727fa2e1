#pragma once

#include "arcade/screens/LevelSelectMediator.h"

namespace turtleknock {

// Begins the level that is chosen, as soon as it is paid for.
class TurtleKnockLevelSelectMediator : public arcade::LevelSelectMediator {
 public:
  explicit TurtleKnockLevelSelectMediator(common::QMView* view);

 protected:
  void handleMenuBackBtnClicked() override;
};

}  // namespace turtleknock
