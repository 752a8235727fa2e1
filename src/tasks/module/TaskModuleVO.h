#pragma once

#include "common/tools/Singleton.h"
#include "stage/events/Ref.h"
#include "tasks/requests/TMExerciseObject.h"
#include "tasks/requests/TMTaskObject.h"

namespace tasks {

// What the task menu shows. It outlives the module, so that a student who comes back from an exercise finds
// the same tab and task.
class TaskModuleVO : public common::Singleton<TaskModuleVO> {
 public:
  static constexpr int NONE = -1;

  explicit TaskModuleVO(Token) {}

  // In percent; -1 until it is known.
  double passrate = -1;
  // The teacher wants the tasks to be done in their order, or before all else.
  bool lockTaskOrder = false;
  bool lockTasks = false;
  // Of those that can be completed in this app.
  int incompleteTaskCount = 0;

  bool isOnIncompleteTab = true;
  int indexOfChosenTaskObj = NONE;
  int indexOfChosenExerciseObj = NONE;
  std::vector<TMTaskObject> taskObjsAr;
  std::vector<stage::Ref<TMExerciseObject>> exerciseObjsAr;

  bool lockToTaskMenu() const { return lockTasks && incompleteTaskCount > 0; }
  // Whether the order of the tasks keeps that one closed.
  bool isTaskLocked(int index) const;
  // The one to begin with: the first that can be completed here.
  int indexOfFirstTaskObj() const;
  // None (null) when nothing is chosen.
  const TMTaskObject* chosenTaskObject() const;

  // Empties the lists.
  void resetVO();
  void clearChosenObjectData();
  // Forgets tab and task; what the teacher wants stays.
  void clearVO();
};

}  // namespace tasks
