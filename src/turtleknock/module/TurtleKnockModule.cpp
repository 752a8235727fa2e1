#include "turtleknock/module/TurtleKnockModule.h"

#include <cmath>

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/tools/BooleanTool.h"
#include "common/tools/consts/ArcadeConsts.h"
#include "turtleknock/levels/TurtleKnockLevelConsts.h"
#include "turtleknock/module/TurtleKnockModuleFacade.h"
#include "turtleknock/play/TKEndOfRoundPopupView.h"
#include "turtleknock/play/TurtleKnockAIRUIView.h"
#include "turtleknock/play/TurtleKnockGameView.h"
#include "turtleknock/play/TurtleKnockHUDView.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"
#include "turtleknock/screens/TurtleKnockLevelSelectView.h"
#include "turtleknock/screens/TurtleKnockMenus.h"

namespace turtleknock {

using arcade::ArcadeGame;
using common::ArcadeConsts;

namespace {

constexpr ArcadeGame GAME{
    .lobbyName = TurtleKnockModule::NAME,
    .id = ArcadeConsts::TURTLE_KNOCK_GAME_ID,
    .name = ArcadeConsts::TURTLE_KNOCK_TITLE,
    .costPerPlay = ArcadeConsts::TURTLE_KNOCK_COST_PER_PLAY,
    .userData = ArcadeGame::record<TurtleKnockUserDataVO>,
    .secretCodes = &arcade::SecretCodeConsts::TURTLE_KNOCK_CODES_AR,
    .initSecretCodeVO = arcade::ArcadeSecretCodeVO::createTurtleKnockSecretCodeVO,
    .menuBackground = "TurtleKnockMenuBackground",
    .mainMenuImage = {"TurtleKnockMainMenuView.mainMenuImage", "assets.turtleknock.MainMenuImage", 153, 194},
    .instructionsPanel = "InstructionsPanelAIR",
    .instructionsTexts = INSTRUCTIONS,
    .mainMenu = ArcadeGame::menu<TurtleKnockMainMenuView>(),
    .instructions = ArcadeGame::menu<TurtleKnockInstructionsView>(),
    .secretCode = ArcadeGame::menu<TurtleKnockSecretCodeView>(),
    .levelSelect = ArcadeGame::menu<TurtleKnockLevelSelectView>(),
    .play = ArcadeGame::view<TurtleKnockGameView>,
    .bar = ArcadeGame::view<TurtleKnockAIRUIView>,
    .hud = ArcadeGame::view<TurtleKnockHUDView>};

// 1 for anything but a whole number up to the most.
int numberFrom(const stage::Value& parameter, int most) {
  const double number = parameter.toNumber();
  return number >= 1 && number <= most && number == std::floor(number) ? static_cast<int>(number) : 1;
}

}  // namespace

TurtleKnockModule::TurtleKnockModule() : ArcadeModule(GAME) {}

void TurtleKnockModule::setupFacade() {
  startCore<TurtleKnockModuleFacade>(TurtleKnockModuleFacade::FACADE_KEY);
}

void TurtleKnockModule::readStartData(const stage::Value& pageParameters) {
  TurtleKnockModuleVO& chosen = TurtleKnockModuleVO::getInstance();
  chosen.levelTest = common::BooleanTool::toBoolean(pageParameters.get("levelTest"));
  if (!chosen.levelTest) return;
  chosen.worldNum = numberFrom(pageParameters.get("worldNum"), worldCount());
  chosen.levelNum = numberFrom(pageParameters.get("levelNum"), levelsOf(chosen.worldNum));
  chosen.level = pageParameters.get("level").text();
}

void TurtleKnockModule::startupDataProcessComplete() {
  if (!TurtleKnockModuleVO::getInstance().levelTest) return ArcadeModule::startupDataProcessComplete();
  createHolders();
  createGameView();
}

arcade::ArcadeUserDataVOShell* TurtleKnockModule::userData() const {
  return TurtleKnockModuleVO::getInstance().levelTest ? nullptr : ArcadeModule::userData();
}

void TurtleKnockModule::createMenuUI() {
  const bool isLevelSelect = dynamic_cast<TurtleKnockLevelSelectView*>(curView());
  showMenuUI(stage::make<TurtleKnockMenuUIView>(isLevelSelect));
}

void TurtleKnockModule::showEndOfRoundPopup(const stage::Value& resultsObj, bool userPassedRound) {
  using Popup = TKEndOfRoundPopupView;
  openPopup(stage::make<Popup>(resultsObj, userPassedRound),
            {{Popup::MENU_BTN_CLICK, [this] { createLevelSelectView(); }},
             {Popup::REPLAY_BTN_CLICK, [this] { sendLobbyEvent(REPLAY_BTN_CLICK); }},
             {Popup::NEXT_LEVEL_BTN_CLICK, [this] { sendLobbyEvent(NEXT_LEVEL_BTN_CLICK); }}});
}

}  // namespace turtleknock
