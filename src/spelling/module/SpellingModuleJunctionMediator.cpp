/*
 * Gives the shared junction what is particular to spelling: the messages that start and end the
 * module, and the two notifications meant for the launcher, which hide its main toolbar and load
 * the results.
 */
#include "spelling/module/SpellingModuleJunctionMediator.h"

#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "spelling/module/SpellingModuleFacade.h"

namespace spelling {

using F = SpellingModuleFacade;
using P = common::PipeAwareModuleConsts;

SpellingModuleJunctionMediator::SpellingModuleJunctionMediator()
    : ExerciseJunctionMediator(
          "SpellingModuleJunctionMediator",
          {P::S2M_SPELLING_MODULE_SEND_STARTUP_DATA, F::STARTUP_DATA_RECEIVED, P::M2S_EXIT_SPELLING_MODULE},
          {F::HIDE_TOOLBAR_MAIN, F::LOAD_EXERCISE_RESULTS_MODULE}) {}

}  // namespace spelling
