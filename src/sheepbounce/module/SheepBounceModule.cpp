#include "sheepbounce/module/SheepBounceModule.h"

#include "arcade/play/UIShell.h"
#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/tools/consts/ArcadeConsts.h"
#include "sheepbounce/module/SheepBounceModuleFacade.h"
#include "sheepbounce/play/SheepBounceGameCompletePopup.h"
#include "sheepbounce/play/SheepBounceGameView.h"
#include "sheepbounce/play/SheepBounceHUDView.h"
#include "sheepbounce/records/SheepBounceUserDataVO.h"
#include "sheepbounce/screens/SheepBounceMenus.h"

namespace sheepbounce {

using arcade::ArcadeGame;
using common::ArcadeConsts;

namespace {

constexpr ArcadeGame GAME{.lobbyName = SheepBounceModule::NAME,
                          .id = ArcadeConsts::SHEEP_BOUNCE_GAME_ID,
                          .name = ArcadeConsts::SHEEP_BOUNCE_TITLE,
                          .userDataStoreKey = SheepBounceUserDataVO::KEY,
                          .costPerPlay = ArcadeConsts::SHEEP_BOUNCE_COST_PER_PLAY,
                          .initSecretCodeVO = arcade::ArcadeSecretCodeVO::createSheepBounceSecretCodeVO,
                          .mainMenu = ArcadeGame::menu<SheepBounceMainMenuView>,
                          .highScore = ArcadeGame::menu<SheepBounceHighScoreView>,
                          .instructions = ArcadeGame::menu<SheepBounceInstructionsView>,
                          .secretCode = ArcadeGame::menu<SheepBounceSecretCodeView>};

}  // namespace

SheepBounceModule::SheepBounceModule() : ArcadeModule(GAME) {}

void SheepBounceModule::setupFacade() {
  startCore<SheepBounceModuleFacade>(SheepBounceModuleFacade::FACADE_KEY);
}

arcade::ArcadeUserDataVOShell* SheepBounceModule::userData() const {
  return &SheepBounceUserDataVO::getInstance();
}

void SheepBounceModule::createGameView() {
  createCurView(stage::make<SheepBounceGameView>());
  createUI(stage::make<arcade::UIShell>());
  createHud(stage::make<SheepBounceHUDView>());
}

void SheepBounceModule::showGameCompletePopup(const stage::Value& results) {
  using Popup = SheepBounceGameCompletePopup;
  openPopup(stage::make<Popup>(results),
            {{Popup::MENU_BTN_CLICK, [this] { createMainMenuView(); }},
             {Popup::REPLAY_BTN_CLICK, [this] { sendLobbyEvent(RESTART_GAME); }}});
}

}  // namespace sheepbounce
