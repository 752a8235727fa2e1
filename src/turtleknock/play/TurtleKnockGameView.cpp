#include "turtleknock/play/TurtleKnockGameView.h"

#include "common/records/AccomplishmentVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "common/tools/events/CustomEvent.h"
#include "turtleknock/game/TurtleKnockGameManager.h"

namespace turtleknock {

using common::AccomplishmentConsts;
using Game = TurtleKnockGameManager;

namespace {

constexpr const char* MILESTONES[] = {AccomplishmentConsts::MS_TURTLE_KNOCK_COMPLETE_WORLD_1,
                                      AccomplishmentConsts::MS_TURTLE_KNOCK_COMPLETE_WORLD_2,
                                      AccomplishmentConsts::MS_TURTLE_KNOCK_COMPLETE_WORLD_3};

}  // namespace

Game* TurtleKnockGameView::turtleKnockGameManager() const { return dynamic_cast<Game*>(gameManager()); }

void TurtleKnockGameView::initGameManager() {
  const auto game = stage::make<Game>(gameRipper);
  setGameManager(game);
  GameShell::initGameManager();
  game->storeCamera(camera);
  game->addEventListener(Game::LEVEL_FAILED, this, &TurtleKnockGameView::onLevelFailed);
  game->addEventListener(Game::LEVEL_COMPLETE, this, &TurtleKnockGameView::onLevelComplete);
  game->addEventListener(Game::WORLD_COMPLETE, this, &TurtleKnockGameView::onWorldComplete);
}

void TurtleKnockGameView::preState() { turtleKnockGameManager()->settle(); }

void TurtleKnockGameView::endRound(const char* popupEvent, const common::CustomEvent& event) {
  sendEvent(SAVE_USER_DATA);
  sendCustomEvent(popupEvent, event.eventBody());
}

void TurtleKnockGameView::onWorldComplete(const common::CustomEvent& event) {
  const int worldNum = event.eventBody().toInteger();
  if (worldNum < 1 || worldNum > static_cast<int>(std::size(MILESTONES)))
    return common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                                   stage::Record{{"completedWorldNum", worldNum}});
  addToAccomplishmentsAr(common::AccomplishmentVO::MSTONE, MILESTONES[worldNum - 1]);
  sendAccomplishmentEvent(AccomplishmentConsts::NAME_TURTLE_KNOCK);
}

}  // namespace turtleknock
