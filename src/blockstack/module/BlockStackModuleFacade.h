#pragma once

#include "arcade/module/ArcadeModuleFacade.h"

namespace blockstack {

class BlockStackModuleFacade : public arcade::ArcadeModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "BlockStackModule";

  static constexpr const char* STARTUP = "BlockStackModuleFacade.startup";
  static constexpr const char* SHOW_GAME_OVER_POPUP =
      "BlockStackModuleFacade.showGameOverPopup";  // {bestTowerHeight}

  using ArcadeModuleFacade::ArcadeModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace blockstack
