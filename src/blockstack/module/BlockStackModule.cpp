#include "blockstack/module/BlockStackModule.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "blockstack/module/BlockStackModuleFacade.h"
#include "blockstack/play/BlockStackGameOverPopupView.h"
#include "blockstack/play/BlockStackGameView.h"
#include "blockstack/play/BlockStackHUDView.h"
#include "blockstack/play/BlockStackUIView.h"
#include "blockstack/records/BlockStackUserDataVO.h"
#include "blockstack/screens/BlockStackMenus.h"
#include "common/consts/ArcadeConsts.h"

namespace blockstack {

using common::ArcadeConsts;

BlockStackModule::BlockStackModule()
    : ArcadeModule(NAME, ArcadeConsts::BLOCK_STACK_GAME_ID, ArcadeConsts::BLOCK_STACK_TITLE,
                   BlockStackUserDataVO::KEY, ArcadeConsts::BLOCK_STACK_COST_PER_PLAY) {}

void BlockStackModule::setupFacade() {
  startCore<BlockStackModuleFacade>(BlockStackModuleFacade::FACADE_KEY);
}

void BlockStackModule::initSecretCodeVO() { arcade::ArcadeSecretCodeVO::createBlockStackSecretCodeVO(); }

arcade::ArcadeUserDataVOShell* BlockStackModule::userData() const {
  return &BlockStackUserDataVO::getInstance();
}

void BlockStackModule::createMainMenuView() {
  createCurViewWithMenuUI(stage::make<BlockStackMainMenuView>());
}
void BlockStackModule::createHighScoreView() {
  createCurViewWithMenuUI(stage::make<BlockStackHighScoreView>());
}
void BlockStackModule::createInstructionsView() {
  createCurViewWithMenuUI(stage::make<BlockStackInstructionsView>());
}
void BlockStackModule::createSecretCodeView() {
  createCurViewWithMenuUI(stage::make<BlockStackSecretCodeView>());
}

void BlockStackModule::createGameView() {
  createCurView(stage::make<BlockStackGameView>());
  createUI(stage::make<BlockStackUIView>());
  createHud(stage::make<BlockStackHUDView>());
}

void BlockStackModule::showGameOverPopup(const stage::Value& results) {
  using Popup = BlockStackGameOverPopupView;
  openPopup(stage::make<Popup>(results),
            {{Popup::MENU_BTN_CLICK, [this] { createMainMenuView(); }},
             {Popup::REPLAY_BTN_CLICK, [this] { sendLobbyEvent(REPLAY_BTN_CLICK); }}});
}

}  // namespace blockstack
