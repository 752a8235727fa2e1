#include "tasks/requests/TaskRequests.h"

#include "common/tools/consts/QMRequestConsts.h"
#include "tasks/module/TaskConsts.h"

namespace tasks {

using common::QMRequestConsts;

TMTaskRequest::TMTaskRequest(bool isLoadingCompletedTasks, double userId, int page)
    : APIRequest(QMRequestConsts::APP1_TASK_MENU_TASKS(),
                 {{"complete", isLoadingCompletedTasks ? TASKS_COMPLETE : TASKS_INCOMPLETE},
                  {"student_id", userId}}) {
  if (!isLoadingCompletedTasks) return;
  setVariable("page", page);
  setVariable("limit", TaskConsts::COMPLETE_TASKS_PER_PAGE);
}

TMExerciseRequest::TMExerciseRequest(const std::string& taskId, double userId)
    : APIRequest(QMRequestConsts::getAPP1_TASK_MENU_EXERCISE(taskId), {{"student_id", userId}}) {}

}  // namespace tasks
