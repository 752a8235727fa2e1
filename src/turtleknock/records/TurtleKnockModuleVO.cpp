#include "turtleknock/records/TurtleKnockModuleVO.h"

#include "common/records/PaidAhead.h"
#include "common/tools/consts/PopupConsts.h"

namespace turtleknock {

using common::PaidAhead;
using common::PopupConsts;

namespace {

constexpr const char* ATTEMPTS = "attempts at the turtle game";

}  // namespace

void TurtleKnockModuleVO::resetVO() {
  worldNum = levelNum = NONE;
  tokenBalance = PaidAhead::get(ATTEMPTS).toInteger();
}

void TurtleKnockModuleVO::addTokens(int number) {
  tokenBalance += number;
  if (!levelTest) PaidAhead::set(ATTEMPTS, tokenBalance);
}

std::string TurtleKnockModuleVO::purchaseConfirmationMessage() {
  return PopupConsts::ARCADE_TK_PURCHASE_TOKENS_01 + std::to_string(NUM_OF_TOKENS) +
         PopupConsts::ARCADE_TK_PURCHASE_TOKENS_02 + std::to_string(COST_OF_TOKENS) +
         PopupConsts::ARCADE_TK_PURCHASE_TOKENS_03;
}

}  // namespace turtleknock
