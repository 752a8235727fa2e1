#include "exerciseresults/ExerciseResultsModule.h"
#include "main/modules/Rows.h"

namespace app {

Row exerciseResults() {
  using exerciseresults::ExerciseResultsModule;
  return {.lobbyName = ExerciseResultsModule::NAME,
          .create = create<ExerciseResultsModule>,
          .loadNotification = F::LOAD_EXERCISE_RESULTS_MODULE,
          .startMessage = P::S2M_EXERCISE_RESULTS_MODULE_SEND_STARTUP_DATA,
          .exits = {{P::M2S_EXIT_EXERCISE_RESULTS_MODULE, F::LOAD_APPROPRIATE_EXERCISE_MENU},
                    {P::M2S_LOAD_PRIZE_WHEEL_MODULE, F::LOAD_PRIZE_WHEEL_MODULE}},
          .toolbar = Row::Toolbar::UNCHANGED,
          .back = Row::Back::EXERCISE_MENU};
}

}  // namespace app
