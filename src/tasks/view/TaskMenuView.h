#pragma once

#include "common/frame/LockingView.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/tools/events/CustomEvent.h"
#include "tasks/view/TMExerciseManager.h"
#include "tasks/view/TMTaskManager.h"

namespace tasks {

// The task menu: on the left the tasks of a tab, on the right the exercises of the chosen one.
class TaskMenuView : public common::LockingView {
 public:
  static constexpr const char* VIEW_NAME = common::ViewNamesConsts::TASK_MENU_VIEW;

  static constexpr const char* STATE_LOAD_INCOMPLETE_TASKS = "stateLoadIncompleteTasks";
  static constexpr const char* STATE_LOAD_COMPLETED_TASKS = "stateLoadCompletedTasks";
  static constexpr const char* STATE_LOAD_EXERCISE_DATA = "stateLoadExerciseData";
  static constexpr const char* STATE_LAUNCH_EXERCISE = "stateLaunchExercise";

  static constexpr const char* LOAD_INCOMPLETE_TASKS = "TaskMenuView.LoadIncompleteTasks";
  static constexpr const char* LOAD_COMPLETED_TASKS = "TaskMenuView.LoadCompletedTasks";
  // CustomEvents with the task's id, and with the TMExerciseObject.
  static constexpr const char* LOAD_EXERCISE_DATA = "TaskMenuView.LoadExerciseData";
  static constexpr const char* LAUNCH_EXERCISE = "TaskMenuView.LaunchExercise";
  static constexpr const char* SHOW_TIMEOUT_POPUP = "TaskMenuView.ShowTimeoutPopup";
  static constexpr const char* SHOW_TASK_ORDER_LOCKING_POPUP = "TaskMenuView.ShowTaskOrderLockingPopup";

  TaskMenuView();

  std::string_view viewName() const override { return VIEW_NAME; }

  // Builds the screen and asks for the tasks of the current tab.
  void setupMe();
  // These show what stands in TaskModuleVO by now, and end the lock.
  void tasksLoaded();
  void exercisesLoaded();
  void showNoIncompleteTasksComponent();
  void showNoCompletedTasksComponent();
  void showNoExercisesForThisTaskComponent();

  // What was chosen can be chosen again.
  void unlockAfterTimeout() override;

 protected:
  std::vector<common::LockingPanel*> panels() const override { return {tasks_, exercises_}; }

 private:
  void listenToPanels();
  void loadTasks(const char* state, const char* trackingAction, const char* event);
  void loadExercises(const common::CustomEvent& event);
  void launchExercise(const common::CustomEvent& event);
  void showTasksMessage(const char* message);
  void showOrderPopup();

  stage::Ref<TMTaskManager> tasks_;
  stage::Ref<TMExerciseManager> exercises_;
};

}  // namespace tasks
