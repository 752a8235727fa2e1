#include "blockstack/module/BlockStackModuleMediator.h"

#include "blockstack/module/BlockStackModuleFacade.h"
#include "blockstack/play/BlockStackGameMediator.h"
#include "common/tools/consts/ViewNamesConsts.h"

namespace blockstack {

using F = BlockStackModuleFacade;

BlockStackModuleMediator::BlockStackModuleMediator(const stage::Ref<BlockStackModule>& module)
    : ArcadeModuleMediator(NAME, module) {
  onLobbyEvent(BlockStackModule::REPLAY_BTN_CLICK, [this] { sendNotification(F::RESTART_GAME); });
  on(F::SHOW_GAME_OVER_POPUP,
     [this](const stage::Value& results) { lobby<BlockStackModule>()->showGameOverPopup(results); });
}

std::vector<BlockStackModuleMediator::Screen> BlockStackModuleMediator::screens() const {
  std::vector<Screen> screens = ArcadeModuleMediator::screens();
  screens.insert(screens.begin(), screen<BlockStackGameMediator>(common::ViewNamesConsts::ARCADE_GAME_VIEW));
  return screens;
}

}  // namespace blockstack
