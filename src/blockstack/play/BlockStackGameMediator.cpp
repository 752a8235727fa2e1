#include "blockstack/play/BlockStackGameMediator.h"

#include "blockstack/module/BlockStackModuleFacade.h"
#include "blockstack/play/BlockStackGameView.h"
#include "blockstack/records/BlockStackUserDataVO.h"

namespace blockstack {

BlockStackGameMediator::BlockStackGameMediator(common::QMView* view) : GameMediator(view, NAME) {
  relay(BlockStackGameView::SHOW_GAME_OVER_POPUP, BlockStackModuleFacade::SHOW_GAME_OVER_POPUP);
}

void BlockStackGameMediator::onRegister() {
  GameMediator::onRegister();
  BlockStackUserDataVO::getInstance().incrementGamesStarted();
  saveUserData();
}

}  // namespace blockstack
