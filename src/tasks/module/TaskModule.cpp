#include "tasks/module/TaskModule.h"

#include "common/tools/BooleanTool.h"
#include "tasks/module/TaskModuleFacade.h"
#include "tasks/module/TaskModuleVO.h"
#include "tasks/view/TaskMenuView.h"

namespace tasks {

namespace {

constexpr double DEFAULT_PASSRATE = 80;

}  // namespace

void TaskModule::setupFacade() { startCore<TaskModuleFacade>(TaskModuleFacade::FACADE_KEY); }

void TaskModule::readStartData(const stage::Value& pageParameters) {
  TaskModuleVO& tasks = TaskModuleVO::getInstance();
  const stage::Value& passrate = pageParameters.get("passrate");
  tasks.passrate = passrate.text().empty() ? DEFAULT_PASSRATE : passrate.toNumber();
  tasks.lockTaskOrder = common::BooleanTool::toBoolean(pageParameters.get("lockTaskOrder"));
}

void TaskModule::startupDataProcessComplete() {
  QMModule::startupDataProcessComplete();
  createCurView(stage::make<TaskMenuView>());
}

}  // namespace tasks
