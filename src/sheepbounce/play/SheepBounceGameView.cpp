#include "sheepbounce/play/SheepBounceGameView.h"

#include "arcade/game/QMMouseDevice.h"
#include "common/tools/events/CustomEvent.h"
#include "sheepbounce/play/SheepInputState.h"
#include "sheepbounce/records/SheepBounceUserDataVO.h"

namespace sheepbounce {

using Game = SheepBounceGameManager;

Game* SheepBounceGameView::sheepBounceGameManager() const { return dynamic_cast<Game*>(gameManager()); }

void SheepBounceGameView::initGameManager() {
  const auto game = stage::make<Game>(gameRipper);
  setGameManager(game);
  GameShell::initGameManager();
  game->addEventListener(Game::GAME_COMPLETE, this, &SheepBounceGameView::onGameComplete);
}

void SheepBounceGameView::initInputManager() {
  GameShell::initInputManager();
  inputManager->addDevice(stage::make<arcade::QMMouseDevice>(inputLayer, true));
  inputState = stage::make<SheepInputState>(sheepBounceGameManager());
}

void SheepBounceGameView::onGameComplete(const common::CustomEvent& event) {
  sendCustomEvent(SHOW_GAME_COMPLETE_POPUP, event.eventBody());
  SheepBounceUserDataVO& record = SheepBounceUserDataVO::getInstance();
  record.incrementGamesCompleted();
  if (sheepBounceGameManager()->overtimeCompleted) record.incrementOvertimeCompleted();
  saveScore(record, sheepBounceGameManager()->currentHighScore());
}

}  // namespace sheepbounce
