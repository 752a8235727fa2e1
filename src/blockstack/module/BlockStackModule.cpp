#include "blockstack/module/BlockStackModule.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "blockstack/module/BlockStackModuleFacade.h"
#include "blockstack/play/BlockStackGameOverPopupView.h"
#include "blockstack/play/BlockStackGameView.h"
#include "blockstack/play/BlockStackHUDView.h"
#include "blockstack/play/BlockStackUIView.h"
#include "blockstack/records/BlockStackUserDataVO.h"
#include "blockstack/screens/BlockStackMenus.h"
#include "common/tools/consts/ArcadeConsts.h"

namespace blockstack {

using arcade::ArcadeGame;
using common::ArcadeConsts;

namespace {

constexpr ArcadeGame GAME{
    .lobbyName = BlockStackModule::NAME,
    .id = ArcadeConsts::BLOCK_STACK_GAME_ID,
    .name = ArcadeConsts::BLOCK_STACK_TITLE,
    .costPerPlay = ArcadeConsts::BLOCK_STACK_COST_PER_PLAY,
    .userData = ArcadeGame::record<BlockStackUserDataVO>,
    .scoreUnit = "m",
    .secretCodes = &arcade::SecretCodeConsts::BLOCKSTACK_CODES_AR,
    .initSecretCodeVO = arcade::ArcadeSecretCodeVO::createBlockStackSecretCodeVO,
    .menuBackground = "BlockStackMenuBackground",
    .mainMenuImage = {"BlockStackMainMenuView.mainMenuImage", "assets.blockstack.MainMenuImage", 40, 240},
    .instructionsPanel = "assets.blockstack.InstructionsPanel",
    .instructionsTexts = INSTRUCTIONS,
    .mainMenu = ArcadeGame::menu<BlockStackMainMenuView>(),
    .highScore = ArcadeGame::menu<BlockStackHighScoreView>(),
    .instructions = ArcadeGame::menu<BlockStackInstructionsView>(),
    .secretCode = ArcadeGame::menu<BlockStackSecretCodeView>(),
    .play = ArcadeGame::view<BlockStackGameView>,
    .bar = ArcadeGame::view<BlockStackUIView>,
    .hud = ArcadeGame::view<BlockStackHUDView>};

}  // namespace

BlockStackModule::BlockStackModule() : ArcadeModule(GAME) {}

void BlockStackModule::setupFacade() {
  startCore<BlockStackModuleFacade>(BlockStackModuleFacade::FACADE_KEY);
}

void BlockStackModule::showGameOverPopup(const stage::Value& results) {
  using Popup = BlockStackGameOverPopupView;
  openPopup(stage::make<Popup>(results),
            {{Popup::MENU_BTN_CLICK, [this] { createMainMenuView(); }},
             {Popup::REPLAY_BTN_CLICK, [this] { sendLobbyEvent(REPLAY_BTN_CLICK); }}});
}

}  // namespace blockstack
