#include "prizewheel/PrizeWheelModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "prizewheel/PrizeWheelModuleMediators.h"

namespace prizewheel {

using PrizeWheelModuleStartupCommand =
    common::StartupCommand<PrizeWheelModule, PrizeWheelModuleJunctionMediator, PrizeWheelModuleMediator>;

void PrizeWheelModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<PrizeWheelModuleStartupCommand>(STARTUP);
}

}  // namespace prizewheel
