#include "common/tools/consts/SubjectConsts.h"
#include "main/modules/Rows.h"
#include "spelling/module/SpellingModule.h"

namespace app {

Row spelling() {
  using common::SubjectConsts;
  return {.lobbyName = ::spelling::SpellingModule::NAME,
          .create = create<::spelling::SpellingModule>,
          .loadNotification = F::LOAD_SPELLING_MODULE,
          .startMessage = P::S2M_SPELLING_MODULE_SEND_STARTUP_DATA,
          .exits = {{P::M2S_EXIT_SPELLING_MODULE, F::LOAD_APPROPRIATE_EXERCISE_MENU},
                    {P::M2S_LOAD_EXERCISE_RESULTS_MODULE, F::LOAD_EXERCISE_RESULTS_MODULE}},
          .subjects = {SubjectConsts::SPELLING, SubjectConsts::CUSTOM_SPELLING},
          .toolbar = Row::Toolbar::UNCHANGED,
          .back = Row::Back::ASK_TO_LEAVE,
          .isSaved = [](const common::QMModule& module) {
            const auto* bar =
                dynamic_cast<const ::spelling::SpellingModule&>(module).curExerciseToolbarView();
            return bar && bar->isCompleted();
          }};
}

}  // namespace app
