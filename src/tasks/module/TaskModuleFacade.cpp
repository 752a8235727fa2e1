#include "tasks/module/TaskModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "tasks/module/TaskModuleJunctionMediator.h"
#include "tasks/module/TaskModuleMediator.h"

namespace tasks {

using TaskModuleStartupCommand =
    common::StartupCommand<TaskModule, TaskModuleJunctionMediator, TaskModuleMediator>;

void TaskModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<TaskModuleStartupCommand>(STARTUP);
}

}  // namespace tasks
