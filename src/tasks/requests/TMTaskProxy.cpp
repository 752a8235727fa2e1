#include "tasks/requests/TMTaskProxy.h"

#include <algorithm>

#include "common/records/UserVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "tasks/module/TaskModuleFacade.h"
#include "tasks/module/TaskModuleVO.h"
#include "tasks/requests/TaskRequests.h"

namespace tasks {

using F = TaskModuleFacade;
using common::PopupConsts;

namespace {

TMTaskObject readTask(const stage::Value& entry) {
  const std::string& templateName = entry.get("task_template").get("name").text();
  return {.name = templateName.empty() ? entry.get("name").text() : templateName,
          .task_id = entry.get("id").toText(),
          .last_attempted = entry.get("last_attempted").text(),
          .isComputerOnly = entry.get("computer_only").toFlag()};
}

// By number. What is none comes last.
bool comesBefore(const TMTaskObject& one, const TMTaskObject& other) {
  const double id = stage::Value(one.task_id).toNumber();
  const double otherId = stage::Value(other.task_id).toNumber();
  return std::isnan(otherId) ? !std::isnan(id) : id < otherId;
}

}  // namespace

void TMTaskProxy::downloadTasks(bool isLoadingCompletedTasks, int page) {
  const auto onReply = [this, isLoadingCompletedTasks](const common::APIRequest& reply) {
    read(reply.responseJSON(), isLoadingCompletedTasks);
  };
  sendNotification(F::SHOW_SAVING_POPUP, PopupConsts::LOADING_DATA_MSG);
  send(stage::make<TMTaskRequest>(isLoadingCompletedTasks, common::UserVO::getInstance().id(), page),
       {.onSuccess = {this, onReply},
        .error = common::QMError("Error loading Task data (TaskMenu)"),
        .popupText = PopupConsts::TASK_MENU_LOAD_TASK_DATA_ERROR});
}

void TMTaskProxy::read(const stage::Value& reply, bool areCompleted) {
  const stage::Value& data = reply.get("data");
  if (!data.isList()) throw std::runtime_error("it has no tasks");
  TaskModuleVO& tasks = TaskModuleVO::getInstance();
  tasks.resetVO();
  for (const stage::Value& entry : data.items())
    if (!entry.isNone()) tasks.taskObjsAr.push_back(readTask(entry));
  if (!areCompleted) {
    std::ranges::stable_sort(tasks.taskObjsAr, comesBefore);
    tasks.incompleteTaskCount =
        static_cast<int>(std::ranges::count(tasks.taskObjsAr, false, &TMTaskObject::isComputerOnly));
    sendNotification(F::INCOMPLETE_TASKS_COUNTED, tasks.incompleteTaskCount);
  }
  sendNotification(F::HIDE_SAVING_POPUP);
  if (!tasks.taskObjsAr.empty()) return sendNotification(F::TASK_MENU_LOAD_TASKS_SUCCESSFUL);
  sendNotification(areCompleted ? F::TASK_MENU_SHOW_NO_COMPLETED_TASKS_MESSAGE
                                : F::TASK_MENU_SHOW_NO_INCOMPLETE_TASKS_MESSAGE);
}

}  // namespace tasks
