#pragma once

#include "common/widgets/buttons/ButtonComponent.h"

namespace tasks {

// A row of the task list: the task's name, with a lock while its turn has not come, or a tick once it is
// done.
class TMTaskSelectBtnComponent : public common::ButtonComponent {
 public:
  static void ripArt(common::SpriteRipper& spriteRipper);

  // The index counts the tasks of TaskModuleVO.
  void setupTMTaskSelectBtnComponent(common::SpriteRipper* spriteRipper, int index);

  const std::string& taskId() const { return taskId_; }

 private:
  void createLabel(const std::string& taskName);

  std::string taskId_;
};

}  // namespace tasks
