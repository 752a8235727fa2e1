/*
 * Runs the panel with the two task tabs and the list below them. Changing the tab empties the list
 * and the shared TaskModuleVO, then sends an event that asks for the tasks. The answer comes back
 * from outside as a call to populateListComponent or showTasksMessage, each of which replaces what
 * the other showed. A row is tied to its task by its index in taskObjsAr, so the list has to be
 * rebuilt whenever that array changes. Choosing a row stores the index there and sends the task's
 * id.
 */
#include "tasks/view/TMTaskManager.h"

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "tasks/module/TaskModuleVO.h"
#include "tasks/view/TMTaskSelectBtnComponent.h"
#include "tasks/view/Writing.h"

namespace tasks {

using common::ButtonComponent;
using common::ColourConsts;
using common::VerticalListComponentTablet;
using stage::Point;

namespace {

// In design units.
constexpr double WIDTH = 319.05;
constexpr Point BACK_BTN{31, 24};
constexpr Point INCOMPLETE_BTN{31, 104};
constexpr Point COMPLETE_BTN{161, 104};
constexpr Point LIST{31, 178};
constexpr double LIST_WIDTH = 249;
constexpr double LIST_HEIGHT = 569;
constexpr double LIST_ROUNDING = 15;
constexpr double SCROLL_BAR_WIDTH = 12;
// Lies within the list's area: 9 units right of its corner and 8 below, and the width of 215 ends
// at 255, short of the list's right edge at 280.
constexpr Point MESSAGE{40, 186};
constexpr double MESSAGE_WIDTH = 215;

}  // namespace

void TMTaskManager::setupTaskManager(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  // The rows find their art by name, so it is ripped here, before populateListComponent makes the
  // first of them.
  TMTaskSelectBtnComponent::ripArt(*spriteRipper);
  createStaticSprite("TMTaskManager.Backing", art("TMWoodenPanel"));
  createStaticSprite("TMTaskManager.ListBacking", art("TMTaskListBackingShort"), LIST.x, LIST.y);
  incompleteBtn_ = createTab("TMTaskManager.IncompleteBtn", "TMTodoBtn", INCOMPLETE_BTN, true);
  completeBtn_ = createTab("TMTaskManager.CompleteBtn", "TMCompleteBtn", COMPLETE_BTN, false);
  createButton("TMTaskManager.BackBtn", art("TMBackBtn"), BACK_BTN.x, BACK_BTN.y)
      ->addEventListener(ButtonComponent::CLICK, this, [this] { sendEvent(EXIT_MODULE); });
}

stage::Ref<ButtonComponent> TMTaskManager::createTab(const char* title, const char* clip, const Point& place,
                                                     bool isIncompleteTab) {
  const auto button = createButton(title, art(clip), place.x, place.y, true);
  button->addEventListener(ButtonComponent::CLICK, this, [=, this] { changeTab(isIncompleteTab); });
  // The current tab is locked, so a tap on it arrives here. It loads the same tab again, but only
  // after allowRetry; otherwise it does nothing.
  button->addEventListener(ButtonComponent::CLICK_LOCKED, this, [=, this] {
    if (isRetryAllowed_) changeTab(isIncompleteTab);
  });
  return button;
}

void TMTaskManager::changeTab(bool isIncompleteTab) {
  // The rows go before the data that their indexes point into.
  clearList();
  TaskModuleVO& tasks = TaskModuleVO::getInstance();
  tasks.resetVO();
  tasks.clearChosenObjectData();
  // Has to be set before setupTabs, which reads it to lock the right tab and to choose the event.
  tasks.isOnIncompleteTab = isIncompleteTab;
  setupTabs();
}

void TMTaskManager::setupTabs() {
  const bool isOnIncompleteTab = TaskModuleVO::getInstance().isOnIncompleteTab;
  // A new request begins, so the current tab ignores taps until allowRetry is called again.
  isRetryAllowed_ = false;
  (isOnIncompleteTab ? completeBtn_ : incompleteBtn_)->unlockMe();
  (isOnIncompleteTab ? incompleteBtn_ : completeBtn_)->lockMe();
  // They stand still while the tasks are loaded.
  incompleteBtn_->updateSkin();
  completeBtn_->updateSkin();
  // Comes last, since listeners may act on it at once and should find both tabs in their new
  // state.
  sendEvent(isOnIncompleteTab ? LOAD_INCOMPLETE_TASKS : LOAD_COMPLETED_TASKS);
}

void TMTaskManager::populateListComponent() {
  clearList();
  list_ = stage::make<VerticalListComponentTablet>();
  list_->setupScrollPaneComponent(LIST_WIDTH, LIST_HEIGHT, LIST_ROUNDING);
  list_->setUnscaledScrollBarWidth(SCROLL_BAR_WIDTH);
  list_->createScrollBar(ColourConsts::TM_TASK_SCROLL_BAR);
  const Point place = placeOnGround(LIST.x, LIST.y);
  list_->setPlace(place.x, place.y);
  addComponent(list_);
  list_->addEventListener(VerticalListComponentTablet::ITEM_SELECTED, this, &TMTaskManager::onTaskSelected);
  // Rows are added in the order of taskObjsAr, so that a row's place in the list, its arrayIndex
  // and its task's index are the same number. The choice of a task relies on this.
  for (int i = 0; i < static_cast<int>(TaskModuleVO::getInstance().taskObjsAr.size()); ++i) {
    const auto row = stage::make<TMTaskSelectBtnComponent>();
    row->setupTMTaskSelectBtnComponent(pictures(), i);
    list_->addToMe(row);
  }
  enableMe();
}

void TMTaskManager::showTasksMessage(const std::string& message) {
  clearList();
  common::TextSettings settings = writing(26);
  settings.maxWidth = MESSAGE_WIDTH;
  message_ = createText(message, MESSAGE.x, MESSAGE.y, settings);
}

void TMTaskManager::clearList() {
  // The members are null before the old components are cleared, so neither can be reached through
  // them meanwhile. Elsewhere a null list_ means that no list is shown.
  clearSingleComponent(std::exchange(list_, nullptr), true);
  clearSingleComponent(std::exchange(message_, nullptr), true);
}

void TMTaskManager::onTaskSelected() {
  const ButtonComponent* row = list_->selectedComponent();
  if (!row) return;
  // A locked task only brings up the popup; the chosen index stays as it was and no exercises are
  // asked for.
  if (TaskModuleVO::getInstance().isTaskLocked(row->arrayIndex()))
    return sendEvent(SHOW_TASK_ORDER_LOCKING_POPUP);
  choose(row->arrayIndex());
}

// Needs the list that populateListComponent builds. The stored choice wins; NONE falls back on
// indexOfFirstTaskObj.
void TMTaskManager::checkForTaskToAutoLoad() {
  const TaskModuleVO& tasks = TaskModuleVO::getInstance();
  const int index = tasks.indexOfChosenTaskObj == TaskModuleVO::NONE ? tasks.indexOfFirstTaskObj()
                                                                     : tasks.indexOfChosenTaskObj;
  // Guards the list and the array against an index past the end. With no tasks even 0 is too
  // large, and nothing is chosen.
  if (index >= static_cast<int>(tasks.taskObjsAr.size())) return;
  list_->preselectComponent(index);
  choose(index);
}

void TMTaskManager::choose(int index) {
  TaskModuleVO& tasks = TaskModuleVO::getInstance();
  // Stored before the event goes out, so that whoever handles it already finds the new choice.
  tasks.indexOfChosenTaskObj = index;
  const auto* row = dynamic_cast<TMTaskSelectBtnComponent*>(list_->components().at(index).get());
  sendCustomEvent(TASK_SELECTED, row->taskId());
}

void TMTaskManager::allowRetry() {
  isRetryAllowed_ = true;
  // With the selection dropped, the same row can be selected anew. There is no list while tasks
  // are being loaded or a message stands in its place.
  if (list_) list_->preselectComponent2(nullptr);
}

// A fixed design width instead of one measured from the children; TaskMenuView places the exercise
// panel at this x.
double TMTaskManager::width() const { return WIDTH * scaleAmount(); }

}  // namespace tasks
