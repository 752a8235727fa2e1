#include "minigames/module/MinigameClassNameRetriever.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/MinigameConsts.h"
#include "minigames/breakoutpenguin/BreakoutPenguinView.h"
#include "minigames/treasurecrab/TreasureCrabView.h"
#include "minigames/whackapirate/WhackAPirateView.h"

namespace minigames {

stage::Ref<MinigameShell> MinigameClassNameRetriever::retrieveClass(int gameId) {
  switch (gameId) {
    case common::MinigameConsts::ID_BREAKOUT_PENGUIN: return stage::make<BreakoutPenguinView>();
    case common::MinigameConsts::ID_TREASURE_CRAB: return stage::make<TreasureCrabView>();
    case common::MinigameConsts::ID_WHACK_A_PIRATE: return stage::make<WhackAPirateView>();
    default: break;
  }
  common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                          stage::Record{{"minigameId", gameId}});
  return nullptr;
}

}  // namespace minigames
