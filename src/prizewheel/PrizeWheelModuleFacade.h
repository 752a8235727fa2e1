#pragma once

#include "common/frame/QMModuleFacade.h"

namespace prizewheel {

// The core of the prize wheel. Its notifications have no body, but for the first.
class PrizeWheelModuleFacade : public common::QMModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "PrizeWheelModuleFacade.PrizeWheelModule";

  static constexpr const char* STARTUP = "PrizeWheelModuleFacade.startup";  // the PrizeWheelModule
  static constexpr const char* STARTUP_DATA_RECEIVED = "PrizeWheelModuleFacade.startupDataReceived";
  static constexpr const char* LOAD_MINIGAME_MODULE = "PrizeWheelModuleFacade.loadMinigameModule";

  using QMModuleFacade::QMModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace prizewheel
