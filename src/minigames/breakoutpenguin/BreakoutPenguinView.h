#pragma once

#include "minigames/breakoutpenguin/BallComponent.h"
#include "minigames/breakoutpenguin/BlockComponent.h"
#include "minigames/breakoutpenguin/PaddleComponent.h"
#include "minigames/breakoutpenguin/PenguinComponent.h"
#include "minigames/shell/MinigameShell.h"

namespace minigames {

// A penguin carries a board, off which a ball flies against rows of ice blocks. The game is over when the
// ball falls down, or no block is left.
class BreakoutPenguinView : public MinigameShell {
 public:
  BreakoutPenguinView();

 protected:
  void buildGame() override;
  void gameLoop() override;

 private:
  void createBlocks(const BlockComponent::Row& row);
  void createPaddle();
  void createWalls();
  void createSides();
  void createBall();
  stage::Ref<stage::Body> createWall(const stage::Rectangle& area, const stage::Material& material);
  void movePenguin();

  void paddleCollision();
  void blockCollision(const stage::Contact& contact);
  void floorCollision();

  stage::Ref<stage::Space> space_ = stage::make<stage::Space>();
  stage::Tag ballType_;
  stage::Tag paddleType_;
  stage::Tag floorType_;
  stage::Tag blockType_;
  stage::Ref<PaddleComponent> paddle_;
  stage::Ref<PenguinComponent> penguin_;
  stage::Ref<BallComponent> ball_;
  int blocksLeft_ = 0;
};

}  // namespace minigames
