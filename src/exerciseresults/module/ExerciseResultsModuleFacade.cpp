#include "exerciseresults/module/ExerciseResultsModuleFacade.h"

#include "common/specialcontroller/StartupCommand.h"
#include "exerciseresults/module/ExerciseResultsModuleJunctionMediator.h"
#include "exerciseresults/module/ExerciseResultsModuleMediator.h"

namespace exerciseresults {

using ExerciseResultsModuleStartupCommand =
    common::StartupCommand<ExerciseResultsModule, ExerciseResultsModuleJunctionMediator,
                           ExerciseResultsModuleMediator>;

void ExerciseResultsModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<ExerciseResultsModuleStartupCommand>(STARTUP);
}

}  // namespace exerciseresults
