/*
 * Ties the startup notification to the module and its two mediators, once the base class has set
 * up its own part of the controller.
 */
#include "comprehension/module/CompreModuleFacade.h"

#include "comprehension/module/CompreModule.h"
#include "comprehension/module/CompreModuleJunctionMediator.h"
#include "comprehension/module/CompreModuleMediator.h"

namespace comprehension {

void CompreModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerStartup<CompreModule, CompreModuleMediator, CompreModuleJunctionMediator>(STARTUP);
}

}  // namespace comprehension
