/*
 * Joins the task panel and the exercise panel and lets one action run at a time. A choice in a
 * panel locks the view under a named state and is sent on as the view's own event. The answer
 * calls one of the public methods, which fills the panels and unlocks the view. Once tasks are
 * loaded one of them is chosen automatically, so loading tasks normally leads straight to loading
 * exercises.
 */
#include "tasks/view/TaskMenuView.h"

#include "common/tools/QMTracker.h"
#include "tasks/module/TaskConsts.h"
#include "tasks/module/TaskTrackEvent.h"

namespace tasks {

using common::CustomEvent;
using common::QMTracker;

namespace {

// Gives each state the view can be locked in its tracking label; a new state for lockMe belongs
// here too.
constexpr common::LockingView::State STATES[] = {
    {TaskMenuView::STATE_IDLE, TaskTrackEvent::LABEL_IDLE},
    {TaskMenuView::STATE_LOAD_INCOMPLETE_TASKS, TaskTrackEvent::LABEL_LOAD_INCOMPLETE_TASKS},
    {TaskMenuView::STATE_LOAD_COMPLETED_TASKS, TaskTrackEvent::LABEL_LOAD_COMPLETED_TASKS},
    {TaskMenuView::STATE_LOAD_EXERCISE_DATA, TaskTrackEvent::LABEL_LOAD_EXERCISE_DATA},
    {TaskMenuView::STATE_LAUNCH_EXERCISE, TaskTrackEvent::LABEL_LAUNCH_EXERCISE},
};

}  // namespace

TaskMenuView::TaskMenuView() : LockingView({STATES, TaskTrackEvent::CATEGORY, SHOW_TIMEOUT_POPUP}) {
  QMTracker::trackEvent(TaskTrackEvent(TaskTrackEvent::ACTION_LOADED_TASKS_MODULE));
}

void TaskMenuView::setupMe() {
  createBackground(art("TMBacking"));
  tasks_ = stage::make<TMTaskManager>();
  tasks_->setupTaskManager(spriteRipper);
  addComponent(tasks_);
  exercises_ = stage::make<TMExerciseManager>();
  // The task panel is set up by now, and its scaled width is where the exercises begin.
  exercises_->setX(tasks_->width());
  exercises_->setupExerciseManagerManager(spriteRipper);
  addComponent(exercises_);
  listenToPanels();
  enable();
  // Comes last, because it sends the first load event at once. That needs the listeners to be
  // attached, and loadTasks uses exercises_ and locks the view.
  tasks_->setupTabs();
}

void TaskMenuView::listenToPanels() {
  tasks_->addEventListener(TMTaskManager::LOAD_INCOMPLETE_TASKS, this, [this] {
    loadTasks(STATE_LOAD_INCOMPLETE_TASKS, TaskTrackEvent::ACTION_LOAD_INCOMPLETE_TASKS,
              LOAD_INCOMPLETE_TASKS);
  });
  tasks_->addEventListener(TMTaskManager::LOAD_COMPLETED_TASKS, this, [this] {
    loadTasks(STATE_LOAD_COMPLETED_TASKS, TaskTrackEvent::ACTION_LOAD_COMPLETED_TASKS, LOAD_COMPLETED_TASKS);
  });
  tasks_->addEventListener(TMTaskManager::TASK_SELECTED, this, &TaskMenuView::loadExercises);
  tasks_->addEventListener(TMTaskManager::SHOW_TASK_ORDER_LOCKING_POPUP, this, &TaskMenuView::showOrderPopup);
  exercises_->addEventListener(TMExerciseManager::EXERCISE_SELECTED, this, &TaskMenuView::launchExercise);
}

void TaskMenuView::loadTasks(const char* state, const char* trackingAction, const char* event) {
  if (isLocked()) return;
  // Locked before the event goes out: an answer that came at once would unlock the view, and a
  // later lock would then never be lifted.
  lockMe(state);
  exercises_->resetData();
  QMTracker::trackEvent(TaskTrackEvent(trackingAction));
  sendEvent(event);
}

void TaskMenuView::loadExercises(const CustomEvent& event) {
  // A choice made while something is loading is dropped, not queued.
  if (isLocked()) return;
  lockMe(STATE_LOAD_EXERCISE_DATA);
  sendCustomEvent(LOAD_EXERCISE_DATA, event.eventBody());
}

void TaskMenuView::launchExercise(const CustomEvent& event) {
  if (isLocked()) return;
  // No method that shows loaded data follows a launch, so the lock stays while the other module is
  // fetched, unless unlockAfterTimeout ends it.
  lockMe(STATE_LAUNCH_EXERCISE);
  sendCustomEvent(LAUNCH_EXERCISE, event.eventBody());
}

void TaskMenuView::showOrderPopup() {
  // The exercises on the right belong to another task than the locked one just tapped, so they are
  // taken away. Nothing is loaded, so the view isn't locked.
  exercises_->resetData();
  sendEvent(SHOW_TASK_ORDER_LOCKING_POPUP);
}

void TaskMenuView::tasksLoaded() {
  tasks_->populateListComponent();
  // Has to stand between the two calls: the rows must exist before one is chosen, and the choice
  // comes back through loadExercises, which does nothing while the view is locked.
  unlockMe();
  tasks_->checkForTaskToAutoLoad();
}

void TaskMenuView::exercisesLoaded() {
  exercises_->populateListComponent();
  exercises_->showTaskName();
  unlockMe();
}

void TaskMenuView::showNoIncompleteTasksComponent() {
  showTasksMessage(TaskConsts::NO_INCOMPLETE_TASKS_MESSAGE);
}

void TaskMenuView::showNoCompletedTasksComponent() {
  showTasksMessage(TaskConsts::NO_COMPLETED_TASKS_MESSAGE);
}

void TaskMenuView::showTasksMessage(const char* message) {
  tasks_->showTasksMessage(message);
  // Without a task there is nothing to say about exercises, so the right side loses its message
  // too.
  exercises_->clearExerciseMessage();
  unlockMe();
}

void TaskMenuView::showNoExercisesForThisTaskComponent() {
  exercises_->showExerciseMessage(TaskConsts::NO_EXERCISES_MESSAGE);
  exercises_->showTaskName();
  unlockMe();
}

void TaskMenuView::unlockAfterTimeout() {
  // Both panels are freed before the lock ends, so the first tap afterwards can already repeat the
  // failed choice. The mediator also calls this when it leaves after an error or a cancelled
  // download.
  tasks_->allowRetry();
  exercises_->allowRetry();
  LockingView::unlockAfterTimeout();
}

}  // namespace tasks
