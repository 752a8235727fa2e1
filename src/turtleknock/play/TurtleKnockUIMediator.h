#pragma once

#include "arcade/play/UIMediator.h"
#include "turtleknock/module/TurtleKnockModuleFacade.h"
#include "turtleknock/play/TurtleKnockAIRUIView.h"

namespace turtleknock {

// Who leaves a level comes to the choice of levels.
class TurtleKnockUIMediator : public arcade::UIMediator {
 public:
  static constexpr const char* NAME = "TurtleKnockUIMediator";

  explicit TurtleKnockUIMediator(common::QMView* view) : UIMediator(view, NAME) {
    on(TurtleKnockModuleFacade::LOCK_UI, [this] { this->view<TurtleKnockAIRUIView>()->lock(); });
  }

 protected:
  void leaveGame() override { sendNotification(TurtleKnockModuleFacade::LOAD_LEVEL_SELECT_VIEW); }
};

}  // namespace turtleknock
