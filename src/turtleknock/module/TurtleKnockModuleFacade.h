#pragma once

#include "arcade/module/ArcadeModuleFacade.h"

namespace turtleknock {

class TurtleKnockModuleFacade : public arcade::ArcadeModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "TurtleKnockModuleFacade.TurtleKnockModule";

  static constexpr const char* STARTUP = "TurtleKnockModuleFacade.startup";
  // Before each level that is begun, anew or again.
  static constexpr const char* CHECK_IF_ENOUGH_TOKENS = "TurtleKnockModuleFacade.checkIfEnoughTokens";
  static constexpr const char* REPLAY_LEVEL = "TurtleKnockModuleFacade.replayLevel";
  static constexpr const char* DEDUCT_A_TOKEN_THEN_START_LEVEL =
      "TurtleKnockModuleFacade.deductACreditThenStartLevel";
  static constexpr const char* SHOW_LEVEL_FAILED_POPUP =
      "TurtleKnockModuleFacade.showLevelFailedPopup";  // {points}
  static constexpr const char* SHOW_LEVEL_COMPLETE_POPUP =
      "TurtleKnockModuleFacade.showLevelCompletePopup";  // {points}
  static constexpr const char* NEXT_LEVEL_BTN_CLICKED = "TurtleKnockModuleFacade.nextLevelBtnClicked";
  static constexpr const char* LOCK_UI = "TurtleKnockModuleFacade.lockUI";

  using ArcadeModuleFacade::ArcadeModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace turtleknock
