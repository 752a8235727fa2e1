#include "sheepbounce/module/SheepBounceModule.h"

#include "arcade/play/UIShell.h"
#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/consts/ArcadeConsts.h"
#include "sheepbounce/module/SheepBounceModuleFacade.h"
#include "sheepbounce/play/SheepBounceGameCompletePopup.h"
#include "sheepbounce/play/SheepBounceGameView.h"
#include "sheepbounce/play/SheepBounceHUDView.h"
#include "sheepbounce/records/SheepBounceUserDataVO.h"
#include "sheepbounce/screens/SheepBounceMenus.h"

namespace sheepbounce {

using common::ArcadeConsts;

SheepBounceModule::SheepBounceModule()
    : ArcadeModule(NAME, ArcadeConsts::SHEEP_BOUNCE_GAME_ID, ArcadeConsts::SHEEP_BOUNCE_TITLE,
                   SheepBounceUserDataVO::KEY, ArcadeConsts::SHEEP_BOUNCE_COST_PER_PLAY) {}

void SheepBounceModule::setupFacade() {
  startCore<SheepBounceModuleFacade>(SheepBounceModuleFacade::FACADE_KEY);
}

void SheepBounceModule::initSecretCodeVO() { arcade::ArcadeSecretCodeVO::createSheepBounceSecretCodeVO(); }

arcade::ArcadeUserDataVOShell* SheepBounceModule::userData() const {
  return &SheepBounceUserDataVO::getInstance();
}

void SheepBounceModule::createMainMenuView() {
  createCurViewWithMenuUI(stage::make<SheepBounceMainMenuView>());
}
void SheepBounceModule::createHighScoreView() {
  createCurViewWithMenuUI(stage::make<SheepBounceHighScoreView>());
}
void SheepBounceModule::createInstructionsView() {
  createCurViewWithMenuUI(stage::make<SheepBounceInstructionsView>());
}
void SheepBounceModule::createSecretCodeView() {
  createCurViewWithMenuUI(stage::make<SheepBounceSecretCodeView>());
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
