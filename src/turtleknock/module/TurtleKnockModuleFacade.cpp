#include "turtleknock/module/TurtleKnockModuleFacade.h"

#include "turtleknock/module/TurtleKnockControllers.h"
#include "turtleknock/module/TurtleKnockMediators.h"
#include "turtleknock/module/TurtleKnockModuleMediator.h"

namespace turtleknock {

void TurtleKnockModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerStartup<TurtleKnockModule, TurtleKnockModuleJunctionMediator, TurtleKnockModuleMediator>(STARTUP);
  registerCommand<TurtleKnockPayToPlayController>(CHECK_IF_ENOUGH_TOKENS);
  registerCommand<TurtleKnockPayToPlayController>(REPLAY_LEVEL);
  registerCommand<TurtleKnockNextLevelController>(NEXT_LEVEL_BTN_CLICKED);
}

}  // namespace turtleknock
