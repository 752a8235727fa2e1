#include "prizewheel/module/PrizeWheelModuleFacade.h"

#include "common/specialcontroller/StartupCommand.h"
#include "prizewheel/module/PrizeWheelModuleMediators.h"

namespace prizewheel {

using PrizeWheelModuleStartupCommand =
    common::StartupCommand<PrizeWheelModule, PrizeWheelModuleJunctionMediator, PrizeWheelModuleMediator>;

void PrizeWheelModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<PrizeWheelModuleStartupCommand>(STARTUP);
}

}  // namespace prizewheel
