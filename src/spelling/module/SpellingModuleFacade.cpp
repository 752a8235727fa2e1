/*
 * Binds notifications to the commands that answer them. Startup is tied to the module class and
 * its two mediators, and three later notifications each run one controller: for loading the
 * exercise, for its report and for the score of a custom list.
 */
#include "spelling/module/SpellingModuleFacade.h"

#include "spelling/module/CustomSpellingScoreController.h"
#include "spelling/module/SpellingController.h"
#include "spelling/module/SpellingModule.h"
#include "spelling/module/SpellingModuleJunctionMediator.h"
#include "spelling/module/SpellingModuleMediator.h"
#include "spelling/module/SpellingReportController.h"

namespace spelling {

void SpellingModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerStartup<SpellingModule, SpellingModuleMediator, SpellingModuleJunctionMediator>(STARTUP);
  registerCommand<SpellingController>(LOAD_EXERCISE_ASSETS);
  registerCommand<SpellingReportController>(EXERCISE_SEND_REPORT);
  registerCommand<CustomSpellingScoreController>(CUSTOM_SPELLING_SAVE_SCORE);
}

}  // namespace spelling
