#include "turtleknock/play/TurtleKnockGameMediator.h"

#include "turtleknock/module/TurtleKnockModuleFacade.h"
#include "turtleknock/play/TurtleKnockGameView.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"

namespace turtleknock {

using F = TurtleKnockModuleFacade;
using View = TurtleKnockGameView;

TurtleKnockGameMediator::TurtleKnockGameMediator(common::QMView* view) : GameMediator(view, NAME) {
  for (const char* event : {View::SHOW_LEVEL_FAILED_POPUP, View::SHOW_LEVEL_COMPLETE_POPUP})
    relay(event, F::LOCK_UI);
  relay(View::SHOW_LEVEL_FAILED_POPUP, F::SHOW_LEVEL_FAILED_POPUP);
  relay(View::SHOW_LEVEL_COMPLETE_POPUP, F::SHOW_LEVEL_COMPLETE_POPUP);
}

void TurtleKnockGameMediator::onRegister() {
  GameMediator::onRegister();
  const TurtleKnockModuleVO& chosen = TurtleKnockModuleVO::getInstance();
  TurtleKnockUserDataVO& record = TurtleKnockUserDataVO::getInstance();
  record.incrementGamesStarted();
  record.incrementTimesLevelStarted(chosen.worldNum, chosen.levelNum);
  saveUserData();
}

}  // namespace turtleknock
