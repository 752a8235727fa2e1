#include "exerciseresults/ExerciseResultsModuleFacade.h"

#include "exerciseresults/ExerciseResultsModuleJunctionMediator.h"
#include "exerciseresults/ExerciseResultsModuleMediator.h"

namespace exerciseresults {

void ExerciseResultsModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerStartup<ExerciseResultsModule, ExerciseResultsModuleJunctionMediator,
                  ExerciseResultsModuleMediator>(STARTUP);
}

}  // namespace exerciseresults
