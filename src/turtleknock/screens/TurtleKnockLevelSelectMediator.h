#pragma once

#include "arcade/screens/LevelSelectMediator.h"

namespace turtleknock {

// Begins the level that is chosen, as soon as it is paid for.
class TurtleKnockLevelSelectMediator : public arcade::LevelSelectMediator {
 public:
  explicit TurtleKnockLevelSelectMediator(common::QMView* view);

 protected:
  void handleMenuBackBtnClicked() override;
  // The stored progress may come after the screen.
  void handleReceivedUserData(const stage::Value& record) override;
};

}  // namespace turtleknock
