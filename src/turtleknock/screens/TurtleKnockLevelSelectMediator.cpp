/*
 * Connects the level select screen to the rest of the module. A chosen level leads to the check
 * for tokens and a locked world or level to its alert, while the way back and newly arrived
 * progress are handled here.
 */
#include "turtleknock/screens/TurtleKnockLevelSelectMediator.h"

#include "common/records/SpendCreditsProxy.h"
#include "common/tools/consts/PopupConsts.h"
#include "turtleknock/module/TurtleKnockModuleFacade.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"
#include "turtleknock/screens/TKSelectMenus.h"
#include "turtleknock/screens/TurtleKnockLevelSelectView.h"

namespace turtleknock {

using common::PopupConsts;
using F = TurtleKnockModuleFacade;
using View = TurtleKnockLevelSelectView;

TurtleKnockLevelSelectMediator::TurtleKnockLevelSelectMediator(common::QMView* view)
    : LevelSelectMediator(view) {
  relay(View::LEVEL_SELECTED, F::CHECK_IF_ENOUGH_TOKENS);
  relay(TKWorldSelectMenu::SHOW_LOCKED_WORLD_POPUP, F::SHOW_ALERT_POPUP,
        PopupConsts::TURTLE_KNOCK_WORLD_IS_LOCKED_ALERT);
  relay(TKLevelSelectMenu::SHOW_LOCKED_LEVEL_POPUP, F::SHOW_ALERT_POPUP,
        PopupConsts::TURTLE_KNOCK_LEVEL_IS_LOCKED_ALERT);
}

// Goes back one step at a time: from the levels to the worlds, and from the worlds to wherever the
// base class leads. Waiting for credits is stopped first in both cases.
void TurtleKnockLevelSelectMediator::handleMenuBackBtnClicked() {
  common::SpendCreditsProxy::stopWaiting(*facade());
  if (view<View>()->isShowingLevelSelect()) return view<View>()->goBackToWorldMenu();
  LevelSelectMediator::handleMenuBackBtnClicked();
}

void TurtleKnockLevelSelectMediator::handleReceivedUserData(const stage::Value& record) {
  // Records with other keys are ignored. The rebuilt menu stays on the same world, because the
  // choice is not kept in the menu.
  if (record.get("key").text() == TurtleKnockUserDataVO::KEY) view<View>()->changeMenu();
}

}  // namespace turtleknock
