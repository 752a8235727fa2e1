#pragma once

#include "arcade/module/ArcadeModuleJunctionMediator.h"
#include "arcade/module/ArcadeModuleMediator.h"
#include "arcade/play/GameMediator.h"
#include "blockstack/module/BlockStackModule.h"
#include "blockstack/module/BlockStackModuleFacade.h"
#include "blockstack/play/BlockStackGameView.h"
#include "common/tools/consts/ViewNamesConsts.h"

namespace blockstack {

class BlockStackModuleJunctionMediator : public arcade::ArcadeModuleJunctionMediator {
 public:
  BlockStackModuleJunctionMediator() : ArcadeModuleJunctionMediator("BlockStackModuleJunctionMediator") {}
};

// Asks for the popup at the end of a game.
class BlockStackGameMediator : public arcade::GameMediator {
 public:
  static constexpr const char* NAME = "BlockStackGameMediator";

  explicit BlockStackGameMediator(common::QMView* view) : GameMediator(view, NAME) {
    relay(BlockStackGameView::SHOW_GAME_OVER_POPUP, BlockStackModuleFacade::SHOW_GAME_OVER_POPUP);
  }
};

// Shows that popup, and passes on the wish for another game.
class BlockStackModuleMediator : public arcade::ArcadeModuleMediator {
 public:
  static constexpr const char* NAME = "BlockStackModuleMediator";

  explicit BlockStackModuleMediator(const stage::Ref<BlockStackModule>& module)
      : ArcadeModuleMediator(NAME, module,
                             {screen<BlockStackGameMediator>(common::ViewNamesConsts::ARCADE_GAME_VIEW)}) {
    using F = BlockStackModuleFacade;
    onLobbyEvent(BlockStackModule::REPLAY_BTN_CLICK, [this] { sendNotification(F::RESTART_GAME); });
    on(F::SHOW_GAME_OVER_POPUP,
       [this](const stage::Value& results) { lobby<BlockStackModule>()->showGameOverPopup(results); });
  }
};

}  // namespace blockstack
