#include "penpen/play/PenpenGameView.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/records/AccomplishmentVO.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "penpen/play/PenpenInputState.h"
#include "penpen/records/PenpenUserDataVO.h"

namespace penpen {

using common::AccomplishmentConsts;
using Game = PenpenGameManager;
using Record = PenpenUserDataVO;

Game* PenpenGameView::penpenGameManager() const { return dynamic_cast<Game*>(gameManager()); }

void PenpenGameView::initGameManager() {
  const auto game = stage::make<Game>(gameRipper);
  game->addEventListener(Game::RESET_CAMERA, this, &PenpenGameView::onResetCamera);
  game->addEventListener(Game::RAN_OUT_OF_LIVES, this, &PenpenGameView::onRanOutOfLives);
  game->addEventListener(Game::LEVEL_COMPLETE, this, &PenpenGameView::onLevelComplete);
  game->addEventListener(Game::GAME_COMPLETE, this, &PenpenGameView::onGameComplete);
  game->addEventListener(Game::SAVE_GAME_COMPLETE_ACCOMPLISHMENTS, this,
                         &PenpenGameView::onSaveGameCompleteAccomplishments);
  setGameManager(game);
  GameShell::initGameManager();
}

void PenpenGameView::initInputManager() {
  GameShell::initInputManager();
  inputState = stage::make<PenpenInputState>(gameManager());
}

void PenpenGameView::viewEnterFrameLoop(stage::Event& event) {
  if (pausedFromQuitPopup() || !gameManager()) return;
  // Who lets go between two levels may press for the next one.
  if (gamePlayIsPaused_) return inputState->execute({});
  if (penpenGameManager()->needsToMoveCamera()) camera->moveX(penpenGameManager()->xVeloc());
  GameShell::viewEnterFrameLoop(event);
}

void PenpenGameView::startNextLevel() {
  levelResults_ = {};
  gamePlayIsPaused_ = false;
  penpenGameManager()->startNextLevel();
}

void PenpenGameView::leave() {
  if (isBetweenLevels()) savePoints(levelResults_);
}

void PenpenGameView::pauseAndShow(const char* popupEvent, const common::CustomEvent& event) {
  gamePlayIsPaused_ = true;
  sendCustomEvent(popupEvent, event.eventBody());
}

void PenpenGameView::onRanOutOfLives(const common::CustomEvent& event) {
  pauseAndShow(SHOW_GAME_OVER_POPUP, event);
  savePoints(event.eventBody());
}

// Who still holds the pointer must press it anew for the next level.
void PenpenGameView::onLevelComplete(const common::CustomEvent& event) {
  levelResults_ = event.eventBody();
  pauseAndShow(SHOW_LEVEL_COMPLETE_POPUP, event);
  dynamic_cast<PenpenInputState&>(*inputState).forgetPress();
}

void PenpenGameView::onGameComplete(const common::CustomEvent& event) {
  pauseAndShow(SHOW_GAME_COMPLETE_POPUP, event);
}

void PenpenGameView::onSaveGameCompleteAccomplishments(const common::CustomEvent& event) {
  const bool withCode = arcade::ArcadeSecretCodeVO::getInstance().aCodeHasBeenUsedInThisGame();
  Record::getInstance().increment(withCode ? Record::FINISHED_WITH_SECRET_CODE_COUNT
                                           : Record::FINISHED_NO_SECRET_CODE_COUNT);
  addToAccomplishmentsAr(common::AccomplishmentVO::MSTONE,
                         withCode ? AccomplishmentConsts::MS_PENPEN_COMPLETE_WITH_CODE
                                  : AccomplishmentConsts::MS_PENPEN_COMPLETE_NO_CODE);
  sendAccomplishmentEvent(AccomplishmentConsts::NAME_PENPEN, AccomplishmentConsts::TYPE_GAME);
  levelResults_ = {};
  savePoints(event.eventBody());
}

void PenpenGameView::savePoints(const stage::Value& results) {
  saveScore(Record::getInstance(), static_cast<std::uint32_t>(results.get("existingPoints").toNumber()));
}

}  // namespace penpen
