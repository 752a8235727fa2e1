#pragma once

#include "arcade/module/ArcadeModuleFacade.h"

namespace penpen {

class PenpenModuleFacade : public arcade::ArcadeModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "PenpenModuleFacade.PenpenModule";

  static constexpr const char* STARTUP = "PenpenModuleFacade.startup";
  static constexpr const char* SHOW_GAME_OVER_POPUP =
      "PenpenModuleFacade.showGameOverPopup";  // {existingPoints}
  static constexpr const char* SHOW_LEVEL_COMPLETE_POPUP =
      "PenpenModuleFacade.showLevelCompletePopup";  // {existingPoints, levelNum, totalLevels}
  static constexpr const char* SHOW_GAME_COMPLETE_POPUP = "PenpenModuleFacade.showGameCompletePopup";
  static constexpr const char* START_NEXT_LEVEL = "PenpenModuleFacade.startNextLevel";

  using ArcadeModuleFacade::ArcadeModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace penpen
