#pragma once

#include "arcade/module/ArcadeModuleJunctionMediator.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"

namespace turtleknock {

// Who leaves the game loses the attempts that are left.
class TurtleKnockModuleJunctionMediator : public arcade::ArcadeModuleJunctionMediator {
 public:
  TurtleKnockModuleJunctionMediator() : ArcadeModuleJunctionMediator("TurtleKnockModuleJunctionMediator") {}

 protected:
  void exitModule() override {
    TurtleKnockModuleVO::getInstance().resetVO();
    ArcadeModuleJunctionMediator::exitModule();
  }
};

}  // namespace turtleknock
