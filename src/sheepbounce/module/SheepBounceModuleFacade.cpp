#include "sheepbounce/module/SheepBounceModuleFacade.h"

#include "sheepbounce/module/SheepBounceMediators.h"

namespace sheepbounce {

void SheepBounceModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerStartup<SheepBounceModule, SheepBounceModuleJunctionMediator, SheepBounceModuleMediator>(STARTUP);
}

}  // namespace sheepbounce
