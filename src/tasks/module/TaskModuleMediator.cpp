#include "tasks/module/TaskModuleMediator.h"

#include "tasks/module/TaskModuleFacade.h"
#include "tasks/module/TaskModuleVO.h"
#include "tasks/view/TaskMenuMediator.h"
#include "tasks/view/TaskMenuView.h"

namespace tasks {

TaskModuleMediator::TaskModuleMediator(const stage::Ref<TaskModule>& module)
    : QMModuleMediator(NAME, module, TaskModuleFacade::STARTUP_DATA_RECEIVED) {}

void TaskModuleMediator::onStartupDataReceived(const stage::Value& startData) {
  TaskModuleVO& tasks = TaskModuleVO::getInstance();
  tasks.passrate = startData.get("passrate").toInteger();
  tasks.lockTaskOrder = startData.get("lockTaskOrder").toFlag();
  tasks.lockTasks = startData.get("lockTasks").toFlag();
  tasks.incompleteTaskCount = startData.get("incompleteTaskCount").toInteger();
  QMModuleMediator::onStartupDataReceived(startData);
}

std::vector<common::QMLobbyMediator::Screen> TaskModuleMediator::screens() const {
  return {screen<TaskMenuMediator>(TaskMenuView::VIEW_NAME)};
}

}  // namespace tasks
