#include "turtleknock/module/TurtleKnockModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "turtleknock/module/TurtleKnockControllers.h"
#include "turtleknock/module/TurtleKnockModule.h"
#include "turtleknock/module/TurtleKnockModuleJunctionMediator.h"
#include "turtleknock/module/TurtleKnockModuleMediator.h"

namespace turtleknock {

using TurtleKnockModuleStartupCommand =
    common::StartupCommand<TurtleKnockModule, TurtleKnockModuleJunctionMediator, TurtleKnockModuleMediator>;

void TurtleKnockModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerCommand<TurtleKnockModuleStartupCommand>(STARTUP);
  registerCommand<TurtleKnockPayToPlayController>(CHECK_IF_ENOUGH_TOKENS);
  registerCommand<TurtleKnockPayToPlayController>(REPLAY_LEVEL);
  registerCommand<TurtleKnockNextLevelController>(NEXT_LEVEL_BTN_CLICKED);
}

}  // namespace turtleknock
