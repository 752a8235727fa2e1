#include "minigames/module/MinigameModuleFacade.h"

#include "minigames/module/MinigameModuleMediators.h"

namespace minigames {

void MinigameModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerStartup<MinigameModule, MinigameModuleMediator, MinigameModuleJunctionMediator>(STARTUP);
}

}  // namespace minigames
