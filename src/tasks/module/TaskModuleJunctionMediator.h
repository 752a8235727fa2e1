#pragma once

#include "common/frame/QMModuleJunctionMediator.h"

namespace tasks {

// The module's end of the pipes. The teacher's lock keeps the student here.
class TaskModuleJunctionMediator : public common::QMModuleJunctionMediator {
 public:
  static constexpr const char* NAME = "TaskModuleJunctionMediator";

  TaskModuleJunctionMediator();

 protected:
  void exitModule() override;
};

}  // namespace tasks
