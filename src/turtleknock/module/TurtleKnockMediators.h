#pragma once

#include "arcade/module/ArcadeModuleJunctionMediator.h"
#include "arcade/play/GameMediator.h"
#include "arcade/play/UIMediator.h"
#include "turtleknock/module/TurtleKnockModuleFacade.h"
#include "turtleknock/play/TurtleKnockAIRUIView.h"
#include "turtleknock/play/TurtleKnockGameView.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"

namespace turtleknock {

// Who leaves by the game's own way out loses the attempts that are left; the launcher's way back keeps them.
class TurtleKnockModuleJunctionMediator : public arcade::ArcadeModuleJunctionMediator {
 public:
  TurtleKnockModuleJunctionMediator() : ArcadeModuleJunctionMediator("TurtleKnockModuleJunctionMediator") {}

 protected:
  void exitModule() override {
    TurtleKnockModuleVO::getInstance().resetVO();
    ArcadeModuleJunctionMediator::exitModule();
  }
};

// Counts each start of a level. When a round is over it locks the controls and asks for the popup.
class TurtleKnockGameMediator : public arcade::GameMediator {
 public:
  static constexpr const char* NAME = "TurtleKnockGameMediator";

  explicit TurtleKnockGameMediator(common::QMView* view) : GameMediator(view, NAME) {
    using View = TurtleKnockGameView;
    using F = TurtleKnockModuleFacade;
    for (const char* event : {View::SHOW_LEVEL_FAILED_POPUP, View::SHOW_LEVEL_COMPLETE_POPUP})
      relay(event, F::LOCK_UI);
    relay(View::SHOW_LEVEL_FAILED_POPUP, F::SHOW_LEVEL_FAILED_POPUP);
    relay(View::SHOW_LEVEL_COMPLETE_POPUP, F::SHOW_LEVEL_COMPLETE_POPUP);
  }

  void onRegister() override {
    GameMediator::onRegister();
    const TurtleKnockModuleVO& chosen = TurtleKnockModuleVO::getInstance();
    TurtleKnockUserDataVO::getInstance().incrementTimesLevelStarted(chosen.worldNum, chosen.levelNum);
  }
};

// Who leaves a level comes to the choice of levels.
class TurtleKnockUIMediator : public arcade::UIMediator {
 public:
  static constexpr const char* NAME = "TurtleKnockUIMediator";

  explicit TurtleKnockUIMediator(common::QMView* view) : UIMediator(view, NAME) {
    using F = TurtleKnockModuleFacade;
    on(F::LOCK_UI, [this] { this->view<TurtleKnockAIRUIView>()->lock(); });
    for (const char* next : {F::REPLAY_LEVEL, F::NEXT_LEVEL_BTN_CLICKED}) on(next, [this] { endGame(); });
  }

 protected:
  void leaveGame() override { sendNotification(TurtleKnockModuleFacade::LOAD_LEVEL_SELECT_VIEW); }
};

}  // namespace turtleknock
