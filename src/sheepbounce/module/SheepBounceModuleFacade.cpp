#include "sheepbounce/module/SheepBounceModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "sheepbounce/module/SheepBounceModule.h"
#include "sheepbounce/module/SheepBounceModuleJunctionMediator.h"
#include "sheepbounce/module/SheepBounceModuleMediator.h"

namespace sheepbounce {

using SheepBounceModuleStartupCommand =
    common::StartupCommand<SheepBounceModule, SheepBounceModuleJunctionMediator, SheepBounceModuleMediator>;

void SheepBounceModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerCommand<SheepBounceModuleStartupCommand>(STARTUP);
}

}  // namespace sheepbounce
