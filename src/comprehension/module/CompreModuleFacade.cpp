#include "comprehension/module/CompreModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "comprehension/module/CompreModule.h"
#include "comprehension/module/CompreModuleJunctionMediator.h"
#include "comprehension/module/CompreModuleMediator.h"

namespace comprehension {

void CompreModuleFacade::initializeController() {
  using CompreModuleStartupCommand =
      common::StartupCommand<CompreModule, CompreModuleMediator, CompreModuleJunctionMediator>;
  QMModuleFacade::initializeController();
  registerCommand<CompreModuleStartupCommand>(STARTUP);
}

}  // namespace comprehension
