#pragma once

#include "common/frame/LockingPanel.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/lists/VerticalListComponentTablet.h"

namespace tasks {

// The wooden board on the left of the task menu: the way back, the two tabs and the list of tasks, or a
// message in its place. All that it shows stands in TaskModuleVO.
class TMTaskManager : public common::LockingPanel {
 public:
  static constexpr const char* EXIT_MODULE = "TMTaskManager.ExitModule";
  static constexpr const char* LOAD_INCOMPLETE_TASKS = "TMTaskManager.LoadIncompleteTasks";
  static constexpr const char* LOAD_COMPLETED_TASKS = "TMTaskManager.LoadCompletedTasks";
  static constexpr const char* SHOW_TASK_ORDER_LOCKING_POPUP = "TMTaskManager.ShowTaskOrderLockingPopup";
  // A CustomEvent with the task's id.
  static constexpr const char* TASK_SELECTED = "TMTaskManager.TaskSelected";

  TMTaskManager() { isAnimated = true; }

  void setupTaskManager(common::SpriteRipper* spriteRipper);
  // Asks for the tasks of the current tab.
  void setupTabs();
  void populateListComponent();
  void showTasksMessage(const std::string& message);
  // Chooses the task that was open before, or the first one.
  void checkForTaskToAutoLoad();
  // The current tab and the chosen task take taps again, for what they asked for has not come.
  void allowRetry();

  double width() const override;

 private:
  stage::Ref<common::ButtonComponent> createTab(const char* title, const char* clip,
                                                const stage::Point& place, bool isIncompleteTab);
  void changeTab(bool isIncompleteTab);
  void clearList();
  void onTaskSelected();
  void choose(int index);

  stage::Ref<common::ButtonComponent> incompleteBtn_;
  stage::Ref<common::ButtonComponent> completeBtn_;
  stage::Ref<common::VerticalListComponentTablet> list_;
  stage::Ref<common::FteTextComponent> message_;
  bool isRetryAllowed_ = false;
};

}  // namespace tasks
