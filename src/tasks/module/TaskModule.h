#pragma once

#include "common/frame/QMModule.h"

namespace tasks {

// Shows the student the tasks that the teacher has set, and starts their exercises.
class TaskModule : public common::QMModule {
 public:
  static constexpr const char* NAME = "TaskModule";

  TaskModule() : QMModule(NAME) {}

  void startupDataProcessComplete() override;

 protected:
  void setupFacade() override;
  void readStartData(const stage::Value& pageParameters) override;
};

}  // namespace tasks
