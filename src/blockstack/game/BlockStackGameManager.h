#pragma once

#include "arcade/game/QMCamera.h"
#include "arcade/game/QMGameManager.h"
#include "blockstack/blocks/Block.h"
#include "blockstack/scenery/Bird.h"
#include "blockstack/scenery/WaterEntity.h"

namespace blockstack {

// The rules of the block game: a bird carries one block after another across the sea, and the student drops
// them into a tower on a turtle's back. Each block that falls into the sea costs a life. The highest tower of
// the game is the result.
class BlockStackGameManager : public arcade::QMGameManager {
 public:
  static constexpr const char* RAN_OUT_OF_LIVES = "BlockStack.RanOutOfLives";

  static constexpr double P2M = 30;  // pixels in a metre of tower
  static constexpr double FLIGHT_LIMITER = 275;
  static constexpr double BLOCK_CULL_LIMIT = 800;
  static constexpr double MAX_IMPULSE = 25000;
  static constexpr double BLOCK_BIRD_OFFSET = 100;
  static constexpr double PLATFORM_WIDTH = 400;
  static constexpr double PLATFORM_HEIGHT = 20;
  static constexpr double PLATFORM_OFFSET = 120;
  static constexpr int START_GAME_O_BLOCKS = 6;

  using QMGameManager::QMGameManager;

  void startGame();

  // All three act in the next step. Without a carried block the first two are forgotten.
  void dropBlock() { dropBlock_ = activeBlock_ != nullptr; }
  void rotateBlock() { rotateBlock_ = true; }
  void applyPowerup() { powerupIsWanted_ = true; }

  // Follows the bird; to be called once after each step.
  void updateCamera(arcade::QMCamera& camera);

  int bestTowerHeightInMetres() const { return bestTowerHeightInMetres_; }
  // None while the bird has nothing to carry.
  Block* activeBlock() const { return activeBlock_; }
  // All that have not sunk, in the order in which they came.
  const std::vector<stage::Ref<Block>>& blocks() const { return allBlocks_; }
  // The middle of the turtle's back.
  double platformX() const { return platformX_; }

 protected:
  void setupGame() override;
  void update(double dt) override;
  void onUIEvent(const std::string& key, const stage::Value& body) override;

 private:
  void createBackground();
  void createSea();
  void createPlatform(const arcade::QMGameEntity& turtle);

  void makeBlock();
  void carryBlock();
  void releaseBlock();
  void clearFallenBlocks();
  void clearBlock(Block& block);
  void measureTower();
  double towerHeight() const;
  void moveBird();
  void updatePowerup();
  void endGame();

  void onCollision(const stage::Contact& contact);
  void weld(const stage::Contact& contact);

  // Nothing moves before the start and after the end.
  bool isRunning_ = false;
  int currentLives_ = 0;
  int numBlocksDropped_ = 0;
  int bestTowerHeightInMetres_ = 0;
  double towerHeight_ = 0;
  double currentBirdHeight_ = 0;
  double platformX_ = 0;

  bool makeBlockNextFrame_ = true;
  bool dropBlock_ = false;
  bool rotateBlock_ = false;
  bool powerupIsWanted_ = false;
  // Steps until the bird can be slowed down again; none while it can.
  std::optional<int> powerupLockCount_;

  stage::Ref<Bird> bird_;
  stage::Ref<Block> activeBlock_;
  stage::Ref<Block> mostRecentBlock_;
  std::vector<stage::Ref<Block>> allBlocks_;
  // Those that have touched the tower, and count for its height.
  std::vector<stage::Ref<Block>> towerBlocks_;
  std::vector<stage::Ref<stage::Joint>> stickyJoints_;
  stage::Tag blockCollisionType_;

  stage::Ref<arcade::QMGameEntity> sky_;
  stage::Ref<arcade::QMGameLayer> backLayer_;
  stage::Ref<arcade::QMGameLayer> middleLayer_;
  stage::Ref<arcade::QMGameLayer> frontLayer_;
};

}  // namespace blockstack
