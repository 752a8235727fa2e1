/*
 * Builds a task row from a shared button skin, an optional icon and a centred name. The art is
 * ripped once under fixed names, which each row then uses, so ripArt has to run before any row is
 * set up. The row reads its task from TaskModuleVO by index during the setup and keeps only the id
 * and the index.
 */
#include "tasks/view/TMTaskSelectBtnComponent.h"

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "tasks/module/TaskModuleVO.h"
#include "tasks/view/Writing.h"

namespace tasks {

namespace {

constexpr const char* ROW = "TMTaskSelectBtnComponent.TaskSelectBtn";
constexpr const char* COMPLETED_ICON = "TMTaskSelectBtnComponent.CompletedTaskIcon";
constexpr const char* LOCKED_ICON = "TMTaskSelectBtnComponent.LockedTaskIcon";

// In design units.
constexpr stage::Point COMPLETED_ICON_PLACE{10, 17};
constexpr stage::Point LOCKED_ICON_PLACE{5, 11};
constexpr double LABEL_WIDTH = 160;
constexpr int LABEL_LINES = 2;

}  // namespace

void TMTaskSelectBtnComponent::ripArt(common::SpriteRipper& spriteRipper) {
  spriteRipper.ripButton(art("TMTaskSelectBtn"), ROW);
  spriteRipper.ripSprite(art("TMCompletedTaskIcon"), COMPLETED_ICON);
  spriteRipper.ripSprite(art("TMTaskLockIcon"), LOCKED_ICON);
}

void TMTaskSelectBtnComponent::setupTMTaskSelectBtnComponent(common::SpriteRipper* spriteRipper, int index) {
  const TaskModuleVO& tasks = TaskModuleVO::getInstance();
  setupButtonComponent(spriteRipper, ROW);
  setupLockedAnimAr();
  setArrayIndex(index);
  // Copied, so that taskId keeps its value even when the array is later emptied. The index has to
  // be within taskObjsAr, for nothing checks it here.
  taskId_ = tasks.taskObjsAr[index].task_id;
  // The tab decides first: on the completed one each row gets the tick and the lock is not
  // considered. An incomplete task that isn't locked has no icon.
  if (!tasks.isOnIncompleteTab)
    createStaticSprite(COMPLETED_ICON, COMPLETED_ICON_PLACE);
  else if (tasks.isTaskLocked(index))
    createStaticSprite(LOCKED_ICON, LOCKED_ICON_PLACE);
  createLabel(tasks.taskObjsAr[index].name);
}

void TMTaskSelectBtnComponent::createLabel(const std::string& taskName) {
  const auto label = stage::make<common::FteTextComponent>(0, LABEL_WIDTH, false, LABEL_LINES);
  // Set before the text is made, so that a name too long for two lines is cut while it is laid
  // out.
  label->setAutoTruncate(true);
  label->createTextFromString(taskName, writing(15));
  // Centred by the finished size, so the text has to exist already. On a skin 200 wide, a label of
  // 120 starts at 40.
  label->setPlace((skinWidth() - label->width()) / 2, (skinHeight() - label->height()) / 2);
  addComponent(label);
}

}  // namespace tasks
