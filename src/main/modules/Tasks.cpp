#include "common/tools/consts/PopupConsts.h"
#include "launcher/records/App1LauncherVO.h"
#include "main/modules/Rows.h"
#include "tasks/module/TaskModule.h"
#include "tasks/module/TaskModuleVO.h"

namespace app {

using ::tasks::TaskModuleVO;

namespace {

stage::Value startData() {
  const auto& student = launcher::App1LauncherVO::getInstance();
  return stage::Record{{"passrate", student.passrate()},
                       {"lockTaskOrder", student.lockTaskOrder()},
                       {"lockTasks", student.lockTasks()},
                       {"incompleteTaskCount", student.incompleteTaskCount()}};
}

std::string lock() {
  return TaskModuleVO::getInstance().lockToTaskMenu() ? common::PopupConsts::TASK_PROGRAM_LOCKING_ALERT : "";
}

void forgetPlace() { TaskModuleVO::getInstance().clearVO(); }

}  // namespace

Row tasks() {
  using ::tasks::TaskModule;
  return {.lobbyName = TaskModule::NAME,
          .create = create<TaskModule>,
          .loadNotification = F::LOAD_TASK_MODULE,
          .startMessage = P::S2M_TASK_MODULE_SEND_STARTUP_DATA,
          .startData = startData,
          .exits = {{P::M2S_EXIT_TASK_MODULE, F::LOAD_FREE_LEARNING_MENU},
                    {P::M2S_LOAD_SPELLING_MODULE, F::LOAD_SPELLING_MODULE},
                    {P::M2S_LOAD_COMPRE_MODULE, F::LOAD_COMPRE_MODULE}},
          .clearsCachedData = true,
          .lock = lock,
          .clearTracker = forgetPlace,
          .reset = forgetPlace};
}

}  // namespace app
