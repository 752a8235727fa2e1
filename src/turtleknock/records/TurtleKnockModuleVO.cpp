#include "turtleknock/records/TurtleKnockModuleVO.h"

#include "common/tools/consts/PopupConsts.h"

namespace turtleknock {

using common::PopupConsts;

void TurtleKnockModuleVO::resetVO() {
  worldNum = levelNum = NONE;
  tokenBalance = 0;
}

std::string TurtleKnockModuleVO::purchaseConfirmationMessage() {
  return PopupConsts::ARCADE_TK_PURCHASE_TOKENS_01 + std::to_string(NUM_OF_TOKENS) +
         PopupConsts::ARCADE_TK_PURCHASE_TOKENS_02 + std::to_string(COST_OF_TOKENS) +
         PopupConsts::ARCADE_TK_PURCHASE_TOKENS_03;
}

}  // namespace turtleknock
