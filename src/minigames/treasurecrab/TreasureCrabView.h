#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "minigames/shell/Chances.h"
#include "minigames/shell/MinigameShell.h"
#include "minigames/treasurecrab/BackgroundPenguinComponent.h"
#include "minigames/treasurecrab/BackgroundTreasureComponent.h"
#include "minigames/treasurecrab/BasketComponent.h"
#include "minigames/treasurecrab/CrabComponent.h"
#include "minigames/treasurecrab/TreasureComponent.h"

namespace minigames {

// A crab catches treasure in its basket, and had better not catch stones and bombs. It falls ever faster, and
// more of it, until the crab has lost all its lives.
class TreasureCrabView : public MinigameShell {
 public:
  static constexpr int TOTAL_LIVES = 5;

  TreasureCrabView();

 protected:
  void buildGame() override;
  void gameLoop() override;
  void gameOver() override;

 private:
  void createPenguins();
  void createCrab();
  void createRedHit();

  void moveCrab();
  void createTreasure();
  stage::Point chooseTreasurePos() const;
  void throwInBackground();

  void checkForCollision(const stage::Event& event);
  void takeDamage(int lives);
  void throwNewBgTreasure(const stage::Event& event);

  Chances treasures_;
  std::vector<stage::Ref<TreasureComponent>> treasureArray_;
  // Each penguin throws the treasure of the same place.
  std::vector<stage::Ref<BackgroundPenguinComponent>> bgPenguinAr_;
  std::vector<stage::Ref<BackgroundTreasureComponent>> bgTreasureAr_;
  stage::Ref<stage::Container> fallingTreasureLayer_;
  stage::Ref<CrabComponent> crab_;
  stage::Ref<BasketComponent> basket_;
  // Where the basket catches; never seen.
  stage::Ref<common::StaticSpriteComponent> hitBox_;
  stage::Ref<common::StaticSpriteComponent> redHit_;
  // Frames for which it stays.
  int redHitDelay_ = 0;
  int previousSecond_ = 0;
};

}  // namespace minigames
