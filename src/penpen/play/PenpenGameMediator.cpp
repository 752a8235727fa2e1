#include "penpen/play/PenpenGameMediator.h"

#include "penpen/module/PenpenModuleFacade.h"
#include "penpen/play/PenpenGameView.h"
#include "penpen/records/PenpenUserDataVO.h"

namespace penpen {

using F = PenpenModuleFacade;
using View = PenpenGameView;

PenpenGameMediator::PenpenGameMediator(common::QMView* view) : GameMediator(view, NAME) {
  relay(View::SHOW_GAME_OVER_POPUP, F::SHOW_GAME_OVER_POPUP);
  relay(View::SHOW_LEVEL_COMPLETE_POPUP, F::SHOW_LEVEL_COMPLETE_POPUP);
  relay(View::SHOW_GAME_COMPLETE_POPUP, F::SHOW_GAME_COMPLETE_POPUP);
  on(F::START_NEXT_LEVEL, [this] { this->view<View>()->startNextLevel(); });
}

void PenpenGameMediator::onRegister() {
  GameMediator::onRegister();
  PenpenUserDataVO::getInstance().incrementGamesStarted();
  saveUserData();
}

}  // namespace penpen
