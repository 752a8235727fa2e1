#include "penpen/module/PenpenModule.h"

#include "arcade/play/UIShell.h"
#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/tools/consts/ArcadeConsts.h"
#include "penpen/module/PenpenModuleFacade.h"
#include "penpen/play/PenpenGameView.h"
#include "penpen/play/PenpenHUDView.h"
#include "penpen/play/PenpenPopups.h"
#include "penpen/records/PenpenUserDataVO.h"
#include "penpen/screens/PenpenMenus.h"

namespace penpen {

using arcade::ArcadeGame;
using common::ArcadeConsts;

namespace {

constexpr ArcadeGame GAME{.lobbyName = PenpenModule::NAME,
                          .id = ArcadeConsts::PENPEN_GAME_ID,
                          .name = ArcadeConsts::PENPEN_TITLE,
                          .userDataStoreKey = PenpenUserDataVO::KEY,
                          .costPerPlay = ArcadeConsts::PENPEN_COST_PER_PLAY,
                          .initSecretCodeVO = arcade::ArcadeSecretCodeVO::createPenpenSecretCodeVO,
                          .mainMenu = ArcadeGame::menu<PenpenMainMenuView>,
                          .highScore = ArcadeGame::menu<PenpenHighScoreView>,
                          .instructions = ArcadeGame::menu<PenpenInstructionsView>,
                          .secretCode = ArcadeGame::menu<PenpenSecretCodeView>};

}  // namespace

PenpenModule::PenpenModule() : ArcadeModule(GAME) {}

void PenpenModule::setupFacade() { startCore<PenpenModuleFacade>(PenpenModuleFacade::FACADE_KEY); }

arcade::ArcadeUserDataVOShell* PenpenModule::userData() const { return &PenpenUserDataVO::getInstance(); }

void PenpenModule::createGameView() {
  createCurView(stage::make<PenpenGameView>());
  createUI(stage::make<arcade::UIShell>());
  createHud(stage::make<PenpenHUDView>());
}

void PenpenModule::showGameOverPopup(const stage::Value& results) {
  using Popup = PenpenGameOverPopupView;
  openPopup(stage::make<Popup>(results),
            {{Popup::MENU_BTN_CLICK, [this] { createMainMenuView(); }},
             {Popup::REPLAY_BTN_CLICK, [this] { sendLobbyEvent(REPLAY_BTN_CLICK); }}});
}

void PenpenModule::showLevelCompletePopup(const stage::Value& results) {
  using Popup = PenpenLevelCompletePopupView;
  const auto leave = [this, results] {
    dynamic_cast<PenpenGameView&>(*curView()).leaveAfterLevel(results);
    createMainMenuView();
  };
  openPopup(stage::make<Popup>(results),
            {{Popup::MENU_BTN_CLICK, leave},
             {Popup::NEXT_LEVEL_BTN_CLICK, [this] { sendLobbyEvent(START_NEXT_LEVEL); }}});
}

void PenpenModule::showGameCompletePopup() {
  using Popup = PenpenGameCompletePopupView;
  openPopup(stage::make<Popup>(), {{Popup::NEXT_BTN_CLICK, [this] { createMainMenuView(); }}});
}

}  // namespace penpen
