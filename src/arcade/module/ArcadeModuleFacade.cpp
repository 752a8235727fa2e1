/*
 * Adds the arcade commands to those of the base; play and replay share one controller, so a change
 * in it touches both.
 */
#include "arcade/module/ArcadeModuleFacade.h"

#include "arcade/module/ArcadePayToPlayController.h"
#include "arcade/module/ArcadeSaveScoreController.h"

namespace arcade {

void ArcadeModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<ArcadePayToPlayController>(CHECK_IF_ENOUGH_CREDITS);
  registerCommand<ArcadePayToPlayController>(RESTART_GAME);
  registerCommand<ArcadeSaveScoreController>(SAVE_HIGH_SCORE_FOR_LEADERBOARD);
}

}  // namespace arcade
