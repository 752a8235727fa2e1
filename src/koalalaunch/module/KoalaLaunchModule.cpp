/*
 * Describes the koala game to the arcade in one table and starts the module's core. The
 * constructor hands the table to ArcadeModule, which has the shared logic; the facade then
 * registers what the startup needs.
 */
#include "koalalaunch/module/KoalaLaunchModule.h"

#include "common/tools/consts/ArcadeConsts.h"
#include "koalalaunch/game/KoalaLaunchGameView.h"
#include "koalalaunch/module/KoalaLaunchModuleFacade.h"
#include "koalalaunch/records/KoalaLaunchUserDataVO.h"
#include "koalalaunch/screens/KoalaLaunchMenus.h"

namespace koalalaunch {

using arcade::ArcadeGame;
using common::ArcadeConsts;

namespace {

// A constant with static storage, so it is ready before a module is built and outlives it. The
// background names are the same ones that the menu screens pass to art(), so a renamed picture has
// to change in both places.
constexpr ArcadeGame GAME{
    .lobbyName = KoalaLaunchModule::NAME,
    .id = ArcadeConsts::KOALA_LAUNCH_GAME_ID,
    .name = ArcadeConsts::KOALA_LAUNCH_TITLE,
    .costPerPlay = ArcadeConsts::KOALA_LAUNCH_COST_PER_PLAY,
    .userData = ArcadeGame::record<KoalaLaunchUserDataVO>,
    .secretCodes = &arcade::SecretCodeConsts::KOALA_LAUNCH_CODES_AR,
    .mainMenu = ArcadeGame::menu<KoalaLaunchMainMenuView>("MainMenuBackground"),
    .highScore = ArcadeGame::menu<KoalaLaunchHighScoreView>("HighScoreBackground"),
    .instructions = ArcadeGame::menu<KoalaLaunchInstructionsView>("InstructionsBackground"),
    .secretCode = ArcadeGame::menu<KoalaLaunchSecretCodeView>("SecretCodeBackground"),
    .play = ArcadeGame::view<KoalaLaunchGameView>,
    .hud = ArcadeGame::view<KoalaLaunchHUDView>};

}  // namespace

KoalaLaunchModule::KoalaLaunchModule() : ArcadeModule(GAME) {}

void KoalaLaunchModule::setupFacade() {
  startCore<KoalaLaunchModuleFacade>(KoalaLaunchModuleFacade::FACADE_KEY);
}

}  // namespace koalalaunch
