#include "koalalaunch/module/KoalaLaunchModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "koalalaunch/module/KoalaLaunchMediators.h"

namespace koalalaunch {

using KoalaLaunchModuleStartupCommand =
    common::StartupCommand<KoalaLaunchModule, KoalaLaunchModuleJunctionMediator, KoalaLaunchModuleMediator>;

void KoalaLaunchModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerCommand<KoalaLaunchModuleStartupCommand>(STARTUP);
}

}  // namespace koalalaunch
