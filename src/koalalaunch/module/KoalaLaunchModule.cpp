#include "koalalaunch/module/KoalaLaunchModule.h"

#include "arcade/play/UIShell.h"
#include "common/consts/ArcadeConsts.h"
#include "koalalaunch/game/KoalaLaunchGameView.h"
#include "koalalaunch/module/KoalaLaunchModuleFacade.h"
#include "koalalaunch/records/KoalaLaunchUserDataVO.h"
#include "koalalaunch/screens/KoalaLaunchMenus.h"

namespace koalalaunch {

using common::ArcadeConsts;

KoalaLaunchModule::KoalaLaunchModule()
    : ArcadeModule(NAME, ArcadeConsts::KOALA_LAUNCH_GAME_ID, ArcadeConsts::KOALA_LAUNCH_TITLE,
                   KoalaLaunchUserDataVO::KEY, ArcadeConsts::KOALA_LAUNCH_COST_PER_PLAY) {}

void KoalaLaunchModule::setupFacade() {
  startCore<KoalaLaunchModuleFacade>(KoalaLaunchModuleFacade::FACADE_KEY);
}

void KoalaLaunchModule::createMainMenuView() { createCurView(stage::make<KoalaLaunchMainMenuView>()); }
void KoalaLaunchModule::createHighScoreView() { createCurView(stage::make<KoalaLaunchHighScoreView>()); }
void KoalaLaunchModule::createInstructionsView() {
  createCurView(stage::make<KoalaLaunchInstructionsView>());
}
void KoalaLaunchModule::createSecretCodeView() { createCurView(stage::make<KoalaLaunchSecretCodeView>()); }

void KoalaLaunchModule::createGameView() {
  createCurView(stage::make<KoalaLaunchGameView>());
  createHud(stage::make<KoalaLaunchHUDView>());
  createUI(stage::make<arcade::UIShell>());
}

}  // namespace koalalaunch
