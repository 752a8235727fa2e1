/*
 * Adds the koala module's startup, with its junction and module mediators, to the commands that
 * every arcade module has.
 */
#include "koalalaunch/module/KoalaLaunchModuleFacade.h"

#include "koalalaunch/module/KoalaLaunchMediators.h"

namespace koalalaunch {

void KoalaLaunchModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerStartup<KoalaLaunchModule, KoalaLaunchModuleJunctionMediator, KoalaLaunchModuleMediator>(STARTUP);
}

}  // namespace koalalaunch
