#include "tasks/module/TaskModuleFacade.h"

#include "tasks/module/TaskModuleJunctionMediator.h"
#include "tasks/module/TaskModuleMediator.h"

namespace tasks {

void TaskModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerStartup<TaskModule, TaskModuleJunctionMediator, TaskModuleMediator>(STARTUP);
}

}  // namespace tasks
