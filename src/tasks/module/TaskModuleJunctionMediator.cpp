#include "tasks/module/TaskModuleJunctionMediator.h"

#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "common/tools/consts/PopupConsts.h"
#include "tasks/module/TaskModuleFacade.h"
#include "tasks/module/TaskModuleVO.h"

namespace tasks {

using F = TaskModuleFacade;
using P = common::PipeAwareModuleConsts;

TaskModuleJunctionMediator::TaskModuleJunctionMediator()
    : QMModuleJunctionMediator(
          NAME, {P::S2M_TASK_MODULE_SEND_STARTUP_DATA, F::STARTUP_DATA_RECEIVED, P::M2S_EXIT_TASK_MODULE}) {
  addOutgoing({F::LOAD_SPELLING_MODULE, P::M2S_LOAD_SPELLING_MODULE, nullptr});
  addOutgoing({F::LOAD_COMPRE_MODULE, P::M2S_LOAD_COMPRE_MODULE, nullptr});
  addOutgoing(
      {F::INCOMPLETE_TASKS_COUNTED, P::M2S_INCOMPLETE_TASK_COUNT, nullptr, common::PipeRoute::WITH_BODY});
}

void TaskModuleJunctionMediator::exitModule() {
  TaskModuleVO& tasks = TaskModuleVO::getInstance();
  if (tasks.lockToTaskMenu())
    return sendNotification(F::SHOW_ALERT_POPUP, common::PopupConsts::TASK_PROGRAM_LOCKING_ALERT);
  tasks.clearVO();
  QMModuleJunctionMediator::exitModule();
}

}  // namespace tasks
