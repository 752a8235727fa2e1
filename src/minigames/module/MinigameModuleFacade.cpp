#include "minigames/module/MinigameModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "minigames/module/MinigameModuleMediators.h"

namespace minigames {

using MinigameModuleStartupCommand =
    common::StartupCommand<MinigameModule, MinigameModuleMediator, MinigameModuleJunctionMediator>;

void MinigameModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<MinigameModuleStartupCommand>(STARTUP);
}

}  // namespace minigames
