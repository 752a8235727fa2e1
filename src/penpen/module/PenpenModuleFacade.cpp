#include "penpen/module/PenpenModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "penpen/module/PenpenModule.h"
#include "penpen/module/PenpenModuleJunctionMediator.h"
#include "penpen/module/PenpenModuleMediator.h"

namespace penpen {

using PenpenModuleStartupCommand =
    common::StartupCommand<PenpenModule, PenpenModuleJunctionMediator, PenpenModuleMediator>;

void PenpenModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerCommand<PenpenModuleStartupCommand>(STARTUP);
}

}  // namespace penpen
