#include "arcade/play/GameMediator.h"

#include "arcade/module/ArcadeModuleFacade.h"
#include "arcade/play/GameShell.h"

namespace arcade {

using F = ArcadeModuleFacade;

GameMediator::GameMediator(common::QMView* view, std::string mediatorName)
    : QMMediator(std::move(mediatorName), view) {
  relay(GameShell::SAVE_HIGH_SCORE_FOR_LEADERBOARD, F::SAVE_HIGH_SCORE_FOR_LEADERBOARD);
  relay(GameShell::SAVE_USER_DATA, F::SAVE_RECORD);
  on(F::HUD_MEDIATOR_REGISTERED, [this] { game()->handleHUDMediatorRegistered(); });
  on(F::UI_UPDATE_GAME, [this](const stage::Value& event) { game()->gameManager()->receiveUIEvent(event); });
  on(F::UI_PAUSE_GAME, [this] { game()->pauseFromQuitPopup(); });
  on(F::UI_RESUME_GAME, [this] { game()->resumeFromQuitPopup(); });
  on(F::UI_MUTE_TOGGLE, [this] { game()->gameManager()->toggleMute(); });
}

QMGameView* GameMediator::game() const { return view<QMGameView>(); }

void GameMediator::onRegister() {
  QMMediator::onRegister();
  game()->setup();
  relayValues(QMGameManager::UPDATE_HUD, F::UPDATE_HUD);
  relayValues(QMGameManager::UPDATE_UI, F::UPDATE_UI);
}

void GameMediator::relayValues(const char* managerEvent, const char* notification) {
  game()->gameManager()->addEventListener(
      managerEvent, {this, [this, notification](stage::Event& event) {
                       sendNotification(notification, common::CustomEvent::bodyOf(event));
                     }});
}

}  // namespace arcade
