#pragma once

#include "common/frame/QMModuleFacade.h"

namespace minigames {

// The core of the minigames.
class MinigameModuleFacade : public common::QMModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "MinigameModuleFacade.MinigameModule";

  static constexpr const char* STARTUP = "MinigameModuleFacade.startup";  // the MinigameModule
  static constexpr const char* STARTUP_DATA_RECEIVED =
      "MinigameModuleFacade.startupDataReceived";  // the id of the game

  using QMModuleFacade::QMModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace minigames
