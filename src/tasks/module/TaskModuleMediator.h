#pragma once

#include "common/frame/QMModuleMediator.h"
#include "tasks/module/TaskModule.h"

namespace tasks {

class TaskModuleMediator : public common::QMModuleMediator {
 public:
  static constexpr const char* NAME = "TaskModuleMediator";

  explicit TaskModuleMediator(const stage::Ref<TaskModule>& module);

 protected:
  void onStartupDataReceived(const stage::Value& startData) override;
  std::vector<Screen> screens() const override;
};

}  // namespace tasks
