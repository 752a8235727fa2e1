#include "sheepbounce/module/SheepBounceModule.h"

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
                          .costPerPlay = ArcadeConsts::SHEEP_BOUNCE_COST_PER_PLAY,
                          .userData = ArcadeGame::record<SheepBounceUserDataVO>,
                          .secretCodes = &arcade::SecretCodeConsts::SHEEP_CODES_AR,
                          .initSecretCodeVO = arcade::ArcadeSecretCodeVO::createSheepBounceSecretCodeVO,
                          .menuBackground = "UiBgSheepBounce",
                          .mainMenuImage = {"mainmenuimage", "assets.sheepbounce.MainMenuImage", 145, 197},
                          .instructionsPanel = "assets.sheepbounce.InstructionsPanel",
                          .instructionsTexts = INSTRUCTIONS,
                          .mainMenu = ArcadeGame::menu<SheepBounceMainMenuView>(),
                          .highScore = ArcadeGame::menu<SheepBounceHighScoreView>(),
                          .instructions = ArcadeGame::menu<SheepBounceInstructionsView>(),
                          .secretCode = ArcadeGame::menu<SheepBounceSecretCodeView>(),
                          .play = ArcadeGame::view<SheepBounceGameView>,
                          .hud = ArcadeGame::view<SheepBounceHUDView>};

}  // namespace

SheepBounceModule::SheepBounceModule() : ArcadeModule(GAME) {}

void SheepBounceModule::setupFacade() {
  startCore<SheepBounceModuleFacade>(SheepBounceModuleFacade::FACADE_KEY);
}

void SheepBounceModule::showGameCompletePopup(const stage::Value& results) {
  using Popup = SheepBounceGameCompletePopup;
  openPopup(stage::make<Popup>(results),
            {{Popup::MENU_BTN_CLICK, [this] { createMainMenuView(); }},
             {Popup::REPLAY_BTN_CLICK, [this] { sendLobbyEvent(RESTART_GAME); }}});
}

}  // namespace sheepbounce
