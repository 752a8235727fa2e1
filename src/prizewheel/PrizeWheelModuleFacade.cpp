#include "prizewheel/PrizeWheelModuleFacade.h"

#include "prizewheel/PrizeWheelModuleMediators.h"

namespace prizewheel {

void PrizeWheelModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerStartup<PrizeWheelModule, PrizeWheelModuleJunctionMediator, PrizeWheelModuleMediator>(STARTUP);
}

}  // namespace prizewheel
