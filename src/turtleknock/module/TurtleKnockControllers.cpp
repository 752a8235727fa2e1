#include "turtleknock/module/TurtleKnockControllers.h"

#include "common/records/SpendCreditsProxy.h"
#include "common/tools/consts/PopupConsts.h"
#include "turtleknock/module/TurtleKnockModuleFacade.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"

namespace turtleknock {

using F = TurtleKnockModuleFacade;

void TurtleKnockPayToPlayController::execute(const mvc::Notification&) {
  if (TurtleKnockModuleVO::getInstance().tokenBalance > 0)
    sendNotification(F::DEDUCT_A_TOKEN_THEN_START_LEVEL);
  else if (common::SpendCreditsProxy::isAgreed(*facade(), TurtleKnockModuleVO::COST_OF_TOKENS))
    sendNotification(F::SPEND_CREDITS, TurtleKnockModuleVO::COST_OF_TOKENS);
  else if (common::SpendCreditsProxy::canPay(*facade(), TurtleKnockModuleVO::COST_OF_TOKENS))
    sendNotification(F::SHOW_QUERY_POPUP, TurtleKnockModuleVO::purchaseConfirmationMessage());
  else
    sendNotification(F::SHOW_ALERT_POPUP, common::PopupConsts::ARCADE_INSUFFICIENT_CREDITS_ALERT);
}

void TurtleKnockNextLevelController::execute(const mvc::Notification&) {
  TurtleKnockModuleVO& chosen = TurtleKnockModuleVO::getInstance();
  const TurtleKnockUserDataVO& record = TurtleKnockUserDataVO::getInstance();
  if (record.isThereAnotherLevelForThisWorld(chosen.worldNum, chosen.levelNum)) {
    ++chosen.levelNum;
  } else if (record.isThereAnotherWorldForThisGame(chosen.worldNum)) {
    ++chosen.worldNum;
    chosen.levelNum = 1;
  } else {
    return sendNotification(F::LOAD_LEVEL_SELECT_VIEW);
  }
  sendNotification(F::CHECK_IF_ENOUGH_TOKENS);
}

}  // namespace turtleknock
