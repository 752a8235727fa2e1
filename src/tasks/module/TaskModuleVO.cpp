#include "tasks/module/TaskModuleVO.h"

#include <algorithm>

namespace tasks {

bool TaskModuleVO::isTaskLocked(int index) const {
  return isOnIncompleteTab && lockTaskOrder && index != indexOfFirstTaskObj();
}

int TaskModuleVO::indexOfFirstTaskObj() const {
  const auto first = std::ranges::find(taskObjsAr, false, &TMTaskObject::isComputerOnly);
  return first == taskObjsAr.end() ? 0 : static_cast<int>(first - taskObjsAr.begin());
}

const TMTaskObject* TaskModuleVO::chosenTaskObject() const {
  const bool isThere =
      indexOfChosenTaskObj >= 0 && indexOfChosenTaskObj < static_cast<int>(taskObjsAr.size());
  return isThere ? &taskObjsAr[indexOfChosenTaskObj] : nullptr;
}

void TaskModuleVO::resetVO() {
  taskObjsAr.clear();
  exerciseObjsAr.clear();
}

void TaskModuleVO::clearChosenObjectData() { indexOfChosenTaskObj = indexOfChosenExerciseObj = NONE; }

void TaskModuleVO::clearVO() {
  resetVO();
  clearChosenObjectData();
  isOnIncompleteTab = true;
}

}  // namespace tasks
