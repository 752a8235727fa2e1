#include "exerciseresults/ExerciseResultsModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "exerciseresults/ExerciseResultsModuleJunctionMediator.h"
#include "exerciseresults/ExerciseResultsModuleMediator.h"

namespace exerciseresults {

using ExerciseResultsModuleStartupCommand =
    common::StartupCommand<ExerciseResultsModule, ExerciseResultsModuleJunctionMediator,
                           ExerciseResultsModuleMediator>;

void ExerciseResultsModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<ExerciseResultsModuleStartupCommand>(STARTUP);
}

}  // namespace exerciseresults
