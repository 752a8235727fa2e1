#include "spelling/module/SpellingModuleFacade.h"

#include "common/specialcontroller/StartupCommand.h"
#include "spelling/module/controller/CustomSpellingScoreController.h"
#include "spelling/module/controller/SpellingController.h"
#include "spelling/module/controller/SpellingReportController.h"
#include "spelling/module/view/components/SpellingModule.h"
#include "spelling/module/view/mediators/SpellingModuleJunctionMediator.h"
#include "spelling/module/view/mediators/SpellingModuleMediator.h"

namespace spelling {

void SpellingModuleFacade::initializeController() {
  using SpellingModuleStartupCommand =
      common::StartupCommand<SpellingModule, SpellingModuleMediator, SpellingModuleJunctionMediator>;
  QMModuleFacade::initializeController();
  registerCommand<SpellingModuleStartupCommand>(STARTUP);
  registerCommand<SpellingController>(LOAD_EXERCISE_ASSETS);
  registerCommand<SpellingReportController>(EXERCISE_SEND_REPORT);
  registerCommand<CustomSpellingScoreController>(CUSTOM_SPELLING_SAVE_SCORE);
}

}  // namespace spelling
