#include "blockstack/play/BlockStackGameView.h"

#include "arcade/game/QMKeyboardDevice.h"
#include "arcade/game/QMMouseDevice.h"
#include "blockstack/assets/BlockStackSpriteConst.h"
#include "blockstack/play/BlockStackInputState.h"
#include "blockstack/records/BlockStackUserDataVO.h"
#include "common/records/AccomplishmentVO.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace blockstack {

using common::AccomplishmentConsts;
using Game = BlockStackGameManager;

namespace {

constexpr double MINIMAP_SCALE = 0.15;
constexpr double MINIMAP_X = 20;
constexpr double MINIMAP_Y = 90;
// From the bottom of the map's frame.
constexpr double MINIMAP_SCENE_Y = 130;
// The pane in the frame.
constexpr stage::Rectangle MINIMAP_PANE{10, 8, 135, 462};

struct Milestone {
  int metres;
  const char* name;
};
constexpr Milestone MILESTONES[] = {
    {75, AccomplishmentConsts::MS_BLOCK_STACK_ROOKIE_HEIGHT},
    {130, AccomplishmentConsts::MS_BLOCK_STACK_EXPERT_HEIGHT},
    {200, AccomplishmentConsts::MS_BLOCK_STACK_PROFESSOR_HEIGHT},
};

}  // namespace

Game* BlockStackGameView::blockStackGameManager() const { return dynamic_cast<Game*>(gameManager()); }

void BlockStackGameView::initSceneManagers() {
  BlockStackSpriteConst::rip(*gameRipper);
  GameShell::initSceneManagers();
  createMiniMap();
}

void BlockStackGameView::createMiniMap() {
  const auto frame = createStaticSprite(BlockStackSpriteConst::MINIMAP, art("MiniMap"));
  frame->setX(MINIMAP_X * scaleAmount());
  alignMCToTop(frame, MINIMAP_Y);

  sceneManager2_ = stage::make<arcade::QMSceneManager>(gameRipper->clone(MINIMAP_SCALE), MINIMAP_SCALE);
  sceneManager2_->blackListElement("Background");
  sceneManager2_->setPlace(frame->x(), frame->y() + frame->height() - MINIMAP_SCENE_Y * scaleAmount());
  addChild(sceneManager2_);

  const auto pane = stage::make<stage::Container>();
  pane->graphics().fillRectangle(MINIMAP_PANE, 0);
  pane->setScale(scaleAmount());
  pane->setPlace(frame->x(), frame->y());
  addChild(pane);
  sceneManager2_->setMask(pane);
}

void BlockStackGameView::initGameManager() {
  const auto game = stage::make<Game>(gameRipper);
  setGameManager(game);
  GameShell::initGameManager();
  game->addEventListener(Game::RAN_OUT_OF_LIVES, this, &BlockStackGameView::onRanOutOfLives);
}

void BlockStackGameView::initInputManager() {
  GameShell::initInputManager();
  // Elsewhere the bar has buttons.
  if (playingOnComputer()) {
    inputManager->addDevice(stage::make<arcade::QMKeyboardDevice>(stage()));
    inputManager->addDevice(stage::make<arcade::QMMouseDevice>(inputLayer));
    inputState = stage::make<BlockStackInputState>(blockStackGameManager());
  }
  blockStackGameManager()->startGame();
}

void BlockStackGameView::renderScene() {
  if (!gameManager()) return;
  blockStackGameManager()->updateCamera(*camera);
  GameShell::renderScene();
  sceneManager2_->updateScene(gameManager()->scene());
}

void BlockStackGameView::onRanOutOfLives() {
  const int best = blockStackGameManager()->bestTowerHeightInMetres();
  sendMilestones(best);
  sendCustomEvent(SHOW_GAME_OVER_POPUP, stage::Record{{"bestTowerHeight", best}});
  BlockStackUserDataVO& record = BlockStackUserDataVO::getInstance();
  record.incrementGamesCompleted();
  saveScore(record, static_cast<std::uint32_t>(best));
}

void BlockStackGameView::sendMilestones(int bestTowerHeight) {
  if (bestTowerHeight < MILESTONES[0].metres) return;
  for (const Milestone& milestone : MILESTONES)
    if (bestTowerHeight >= milestone.metres)
      addToAccomplishmentsAr(common::AccomplishmentVO::MSTONE, milestone.name);
  sendAccomplishmentEvent(AccomplishmentConsts::NAME_BLOCK_STACK);
}

}  // namespace blockstack
