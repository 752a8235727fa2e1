#include "turtleknock/module/TurtleKnockModuleMediator.h"

#include "common/tools/consts/ViewNamesConsts.h"
#include "turtleknock/module/TurtleKnockMediators.h"
#include "turtleknock/screens/TurtleKnockLevelSelectMediator.h"

namespace turtleknock {

using common::ViewNamesConsts;
using F = TurtleKnockModuleFacade;

TurtleKnockModuleMediator::TurtleKnockModuleMediator(const stage::Ref<TurtleKnockModule>& module)
    : ArcadeModuleMediator(
          NAME, module,
          {screen<TurtleKnockGameMediator>(ViewNamesConsts::ARCADE_GAME_VIEW),
           screen<TurtleKnockLevelSelectMediator>(ViewNamesConsts::ARCADE_LEVEL_SELECT_VIEW)}) {
  onLobbyEvent(TurtleKnockModule::REPLAY_BTN_CLICK, [this] { sendNotification(F::REPLAY_LEVEL); });
  onLobbyEvent(TurtleKnockModule::NEXT_LEVEL_BTN_CLICK,
               [this] { sendNotification(F::NEXT_LEVEL_BTN_CLICKED); });
  on(F::DEDUCT_A_TOKEN_THEN_START_LEVEL, [this] { deductATokenThenStartLevel(); });
  on(F::SHOW_LEVEL_FAILED_POPUP, [this](const stage::Value& results) {
    lobby<TurtleKnockModule>()->showEndOfRoundPopup(results, false);
  });
  on(F::SHOW_LEVEL_COMPLETE_POPUP,
     [this](const stage::Value& results) { lobby<TurtleKnockModule>()->showEndOfRoundPopup(results, true); });
  onYes(TurtleKnockModuleVO::purchaseConfirmationMessage(),
        [this] { sendNotification(F::SPEND_CREDITS, TurtleKnockModuleVO::COST_OF_TOKENS); });
  onNo(TurtleKnockModuleVO::purchaseConfirmationMessage(), [this] { chooseAgain(); });
  on(F::SPEND_CREDITS_SUCCESS, [this] {
    TurtleKnockModuleVO::getInstance().tokenBalance += TurtleKnockModuleVO::NUM_OF_TOKENS;
    deductATokenThenStartLevel();
  });
}

void TurtleKnockModuleMediator::onRegisterUIMediator() {
  replaceMediator(stage::make<TurtleKnockUIMediator>(module()->uiView()));
}

void TurtleKnockModuleMediator::chooseAgain() { module()->createLevelSelectView(); }

void TurtleKnockModuleMediator::deductATokenThenStartLevel() {
  --TurtleKnockModuleVO::getInstance().tokenBalance;
  module()->createGameView();
}

}  // namespace turtleknock
