#include "sheepbounce/play/SheepBounceGameMediator.h"

#include "sheepbounce/module/SheepBounceModuleFacade.h"
#include "sheepbounce/play/SheepBounceGameView.h"
#include "sheepbounce/records/SheepBounceUserDataVO.h"

namespace sheepbounce {

using F = SheepBounceModuleFacade;

SheepBounceGameMediator::SheepBounceGameMediator(common::QMView* view) : GameMediator(view, NAME) {
  relay(SheepBounceGameView::SHOW_GAME_COMPLETE_POPUP, F::SHOW_GAME_COMPLETE_POPUP);
  on(F::RESTART_GAME, [this] { sendNotification(arcade::ArcadeModuleFacade::RESTART_GAME); });
}

void SheepBounceGameMediator::onRegister() {
  GameMediator::onRegister();
  SheepBounceUserDataVO::getInstance().incrementGamesStarted();
  saveUserData();
}

}  // namespace sheepbounce
