#include "koalalaunch/module/KoalaLaunchModule.h"

#include "arcade/play/UIShell.h"
#include "common/tools/consts/ArcadeConsts.h"
#include "koalalaunch/game/KoalaLaunchGameView.h"
#include "koalalaunch/module/KoalaLaunchModuleFacade.h"
#include "koalalaunch/records/KoalaLaunchUserDataVO.h"
#include "koalalaunch/screens/KoalaLaunchMenus.h"

namespace koalalaunch {

using arcade::ArcadeGame;
using common::ArcadeConsts;

namespace {

constexpr ArcadeGame GAME{.lobbyName = KoalaLaunchModule::NAME,
                          .id = ArcadeConsts::KOALA_LAUNCH_GAME_ID,
                          .name = ArcadeConsts::KOALA_LAUNCH_TITLE,
                          .userDataStoreKey = KoalaLaunchUserDataVO::KEY,
                          .costPerPlay = ArcadeConsts::KOALA_LAUNCH_COST_PER_PLAY,
                          .mainMenu = ArcadeGame::menu<KoalaLaunchMainMenuView>,
                          .highScore = ArcadeGame::menu<KoalaLaunchHighScoreView>,
                          .instructions = ArcadeGame::menu<KoalaLaunchInstructionsView>,
                          .secretCode = ArcadeGame::menu<KoalaLaunchSecretCodeView>};

}  // namespace

KoalaLaunchModule::KoalaLaunchModule() : ArcadeModule(GAME) {}

void KoalaLaunchModule::setupFacade() {
  startCore<KoalaLaunchModuleFacade>(KoalaLaunchModuleFacade::FACADE_KEY);
}

void KoalaLaunchModule::createGameView() {
  createCurView(stage::make<KoalaLaunchGameView>());
  createHud(stage::make<KoalaLaunchHUDView>());
  createUI(stage::make<arcade::UIShell>());
}

}  // namespace koalalaunch
