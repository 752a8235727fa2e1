#include "common/tools/consts/MinigameConsts.h"
#include "main/modules/Rows.h"
#include "minigames/module/MinigameModule.h"

namespace app {

Row minigames() {
  using ::minigames::MinigameModule;
  return {.lobbyName = MinigameModule::NAME,
          .create = create<MinigameModule>,
          .loadNotification = F::LOAD_MINIGAME_MODULE,
          .startMessage = P::S2M_MINIGAME_MODULE_SEND_STARTUP_DATA,
          .startData = [] { return stage::Value(common::MinigameConsts::ID_RANDOM_GAME); },
          .exits = {{P::M2S_EXIT_MINIGAME_MODULE, F::LOAD_APPROPRIATE_EXERCISE_MENU}},
          .back = Row::Back::EXERCISE_MENU};
}

}  // namespace app
