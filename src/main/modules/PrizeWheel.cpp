#include "main/modules/Rows.h"
#include "prizewheel/PrizeWheelModule.h"

namespace app {

Row prizeWheel() {
  using prizewheel::PrizeWheelModule;
  return {.lobbyName = PrizeWheelModule::NAME,
          .create = create<PrizeWheelModule>,
          .loadNotification = F::LOAD_PRIZE_WHEEL_MODULE,
          .startMessage = P::S2M_PRIZE_WHEEL_MODULE_SEND_STARTUP_DATA,
          .exits = {{P::M2S_EXIT_PRIZE_WHEEL_MODULE, F::LOAD_APPROPRIATE_EXERCISE_MENU},
                    {P::M2S_LOAD_MINIGAME_MODULE, F::LOAD_MINIGAME_MODULE}},
          .toolbar = Row::Toolbar::SHOWN,
          .back = Row::Back::EXERCISE_MENU};
}

}  // namespace app
