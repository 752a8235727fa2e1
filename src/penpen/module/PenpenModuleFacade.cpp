#include "penpen/module/PenpenModuleFacade.h"

#include "penpen/module/PenpenMediators.h"

namespace penpen {

void PenpenModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerStartup<PenpenModule, PenpenModuleJunctionMediator, PenpenModuleMediator>(STARTUP);
}

}  // namespace penpen
