#pragma once

#include "common/frame/QMModuleFacade.h"

namespace tasks {

// The core of the task menu. The body of a notification stands behind its name; the others have none.
class TaskModuleFacade : public common::QMModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "TaskModuleFacade.TaskModule";

  static constexpr const char* STARTUP = "TaskModuleFacade.startup";  // the TaskModule
  // {passrate, lockTaskOrder, lockTasks, incompleteTaskCount}
  static constexpr const char* STARTUP_DATA_RECEIVED = "TaskModuleFacade.startupDataReceived";

  static constexpr const char* INCOMPLETE_TASKS_COUNTED =
      "TaskModuleFacade.incompleteTasksCounted";  // so many
  static constexpr const char* TASK_MENU_LOAD_TASKS_SUCCESSFUL =
      "TaskModuleFacade.taskMenuLoadTasksSuccessful";
  static constexpr const char* TASK_MENU_SHOW_NO_INCOMPLETE_TASKS_MESSAGE =
      "TaskModuleFacade.taskMenuShowNoIncompleteTasksMessage";
  static constexpr const char* TASK_MENU_SHOW_NO_COMPLETED_TASKS_MESSAGE =
      "TaskModuleFacade.taskMenuShowNoCompletedTasksMessage";
  static constexpr const char* TASK_MENU_LOAD_EXERCISES_SUCCESSFUL =
      "TaskModuleFacade.taskMenuLoadExercisesSuccessful";
  static constexpr const char* TASK_MENU_SHOW_NO_EXERCISES_FOR_THIS_TASK_MESSAGE =
      "TaskModuleFacade.taskMenuShowNoExercisesForThisTaskMessage";

  // The exercise stands in common::SharedMasterExerciseVO.
  static constexpr const char* LOAD_SPELLING_MODULE = "TaskModuleFacade.loadSpellingModule";
  static constexpr const char* LOAD_COMPRE_MODULE = "TaskModuleFacade.loadCompreModule";

  using QMModuleFacade::QMModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace tasks
