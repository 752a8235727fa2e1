#include "main/Modules.h"

#include "app1/launcher/App1LauncherFacade.h"
#include "common/tools/pipetools/PipeAwareModuleConsts.h"
#include "exerciseresults/module/ExerciseResultsModule.h"
#include "spelling/module/view/components/SpellingModule.h"

namespace app {

using F = launcher::App1LauncherFacade;
using P = common::PipeAwareModuleConsts;
using Row = common::ModuleRow;

namespace {

template <class Module>
stage::Ref<common::QMModule> create() {
  return stage::make<Module>();
}

}  // namespace

void addModules(common::ModuleTable& table) {
  table.add({.lobbyName = spelling::SpellingModule::NAME,
             .create = create<spelling::SpellingModule>,
             .loadNotification = F::LOAD_SPELLING_MODULE,
             .startMessage = P::S2M_SPELLING_MODULE_SEND_STARTUP_DATA,
             .exits = {{P::M2S_EXIT_SPELLING_MODULE, F::LOAD_APPROPRIATE_EXERCISE_MENU},
                       {P::M2S_LOAD_EXERCISE_RESULTS_MODULE, F::LOAD_EXERCISE_RESULTS_MODULE}},
             .toolbar = Row::Toolbar::UNCHANGED,
             .back = Row::Back::ASK_TO_LEAVE});
  table.add({.lobbyName = exerciseresults::ExerciseResultsModule::NAME,
             .create = create<exerciseresults::ExerciseResultsModule>,
             .loadNotification = F::LOAD_EXERCISE_RESULTS_MODULE,
             .startMessage = P::S2M_EXERCISE_RESULTS_MODULE_SEND_STARTUP_DATA,
             .exits = {{P::M2S_EXIT_EXERCISE_RESULTS_MODULE, F::LOAD_APPROPRIATE_EXERCISE_MENU},
                       {P::M2S_LOAD_PRIZE_WHEEL_MODULE, F::LOAD_PRIZE_WHEEL_MODULE}},
             .toolbar = Row::Toolbar::UNCHANGED,
             .back = Row::Back::EXERCISE_MENU});
}

}  // namespace app
