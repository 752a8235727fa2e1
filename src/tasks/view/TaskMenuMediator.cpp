/*
 * Stands between the task menu's view and the proxies that load its data. Events of the view
 * become downloads or notifications, and the notifications that answer a download are passed to a
 * method of the view through a table. A new download first disposes of both proxies, so at most
 * one request is under way. A chosen exercise is written to SharedMasterExerciseVO before the
 * module that plays it is asked for. Errors and a cancelled loading message all end in leave.
 */
#include "tasks/view/TaskMenuMediator.h"

#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/ExerciseConsts.h"
#include "common/tools/consts/PopupConsts.h"
#include "mvc/Facade.h"
#include "tasks/module/TaskModuleFacade.h"
#include "tasks/requests/TMExerciseObject.h"
#include "tasks/requests/TMExerciseProxy.h"
#include "tasks/requests/TMTaskProxy.h"
#include "tasks/view/TaskMenuView.h"

namespace tasks {

using F = TaskModuleFacade;
using common::CustomEvent;
using common::PopupConsts;
using common::QMLogger;

namespace {

constexpr int FIRST_PAGE = 1;

struct Reply {
  const char* notification;
  void (TaskMenuView::*show)();
};

// Pairs each answer with the view's method that shows it. These methods also unlock the view, so
// an answer without a row here would leave it locked.
constexpr Reply REPLIES[] = {
    {F::TASK_MENU_LOAD_TASKS_SUCCESSFUL, &TaskMenuView::tasksLoaded},
    {F::TASK_MENU_SHOW_NO_INCOMPLETE_TASKS_MESSAGE, &TaskMenuView::showNoIncompleteTasksComponent},
    {F::TASK_MENU_SHOW_NO_COMPLETED_TASKS_MESSAGE, &TaskMenuView::showNoCompletedTasksComponent},
    {F::TASK_MENU_LOAD_EXERCISES_SUCCESSFUL, &TaskMenuView::exercisesLoaded},
    {F::TASK_MENU_SHOW_NO_EXERCISES_FOR_THIS_TASK_MESSAGE,
     &TaskMenuView::showNoExercisesForThisTaskComponent},
};

}  // namespace

TaskMenuMediator::TaskMenuMediator(common::QMView* menu)
    : LockingMediator(NAME, dynamic_cast<common::LockingView*>(menu)) {
  relay(TMTaskManager::EXIT_MODULE, F::EXIT_MODULE);
  relay(TaskMenuView::SHOW_TASK_ORDER_LOCKING_POPUP, F::SHOW_ALERT_POPUP,
        PopupConsts::TASK_ORDER_LOCKING_ALERT);
  // Incomplete tasks are asked for with -1 as the page, completed ones with the first page.
  menu->addEventListener(TaskMenuView::LOAD_INCOMPLETE_TASKS, this, [this] { downloadTasks(false, -1); });
  menu->addEventListener(TaskMenuView::LOAD_COMPLETED_TASKS, this,
                         [this] { downloadTasks(true, FIRST_PAGE); });
  menu->addEventListener(TaskMenuView::LOAD_EXERCISE_DATA, this, &TaskMenuMediator::downloadExercises);
  menu->addEventListener(TaskMenuView::LAUNCH_EXERCISE, this, &TaskMenuMediator::onLaunchExercise);
  // The row is captured by value, so each handler holds its own notification and method.
  for (const Reply& reply : REPLIES)
    on(reply.notification, [this, reply] { (this->view<TaskMenuView>()->*reply.show)(); });
  onOk(PopupConsts::TASK_MENU_LOAD_TASK_DATA_ERROR, [this] { leave(); });
  onOk(PopupConsts::TASK_MENU_LOAD_EXERCISE_DATA_ERROR, [this] { leave(); });
  onCancel(PopupConsts::LOADING_DATA_MSG, [this] { leave(); });
}

void TaskMenuMediator::onRegister() {
  LockingMediator::onRegister();
  // The setup asks for the first tasks straight away. The constructor has attached the listeners
  // by then, so that event is not lost.
  view<TaskMenuView>()->setupMe();
}

void TaskMenuMediator::downloadTasks(bool areCompleted, int page) {
  // Disposes of both kinds of request, not just the one for tasks: exercises still on their way
  // would belong to a task of the former list.
  endRequests();
  facade()->obtainProxy<TMTaskProxy>()->downloadTasks(areCompleted, page);
}

void TaskMenuMediator::downloadExercises(const CustomEvent& event) {
  const std::string taskId = event.eventBody().text();
  endRequests();
  QMLogger::info("About to download exercise data for TaskId: " + taskId);
  facade()->obtainProxy<TMExerciseProxy>()->downloadExercises(taskId);
}

void TaskMenuMediator::onLaunchExercise(const CustomEvent& event) {
  // The body is dereferenced unchecked, so LAUNCH_EXERCISE has to carry a TMExerciseObject.
  const auto& exercise = *event.eventBody().as<TMExerciseObject>();
  auto& chosen = common::SharedMasterExerciseVO::getInstance();
  chosen.scoreType = common::ExerciseConsts::ASSIGNED_TASK;
  chosen.subject = exercise.subject;
  chosen.lesson_plan_exercise_id = exercise.lesson_plan_exercise_id;
  chosen.task_id = exercise.task_id;
  chosen.exercise_key = exercise.exercise_key;
  // The same exe_id serves two purposes. For spelling it is turned into a number and names the
  // list, with game_id beside it; for any other subject it is stored as it is in compreResourceID.
  // The shared record has to be complete before the notification, since the module may be started
  // by it.
  if (common::SubjectConsts::isSpelling(exercise.subject)) {
    chosen.spellingListId = stage::Value(exercise.exe_id).toInteger();
    chosen.spellingGameId = stage::Value(exercise.game_id).toInteger();
    return sendNotification(F::LOAD_SPELLING_MODULE);
  }
  chosen.compreResourceID = exercise.exe_id;
  sendNotification(F::LOAD_COMPRE_MODULE);
}

void TaskMenuMediator::endRequests() {
  // Disposed of by name, so it doesn't matter here which of the two was in use.
  common::QMProxy::disposeOf(*facade(), {TMTaskProxy::NAME, TMExerciseProxy::NAME});
}

void TaskMenuMediator::leave() {
  endRequests();
  // The view is unlocked before the exit is asked for, so the menu can still be used if the
  // student is kept in it.
  view<TaskMenuView>()->unlockAfterTimeout();
  sendNotification(F::EXIT_MODULE);
}

void TaskMenuMediator::clearMediatorData() {
  // Ends the requests first, so that none outlives the mediator that would handle its answer.
  endRequests();
  LockingMediator::clearMediatorData();
}

}  // namespace tasks
