#include "koalalaunch/game/KoalaLaunchGameManager.h"

#include "common/RunningApp.h"
#include "koalalaunch/game/KoalaLaunchSpriteConsts.h"
#include "players/koalalaunch/KoalaPlayer.h"

namespace koalalaunch {
namespace {

using players::KoalaPlayer;

class KoalaLaunchGameManagerTest : public common::RunningApp {
 protected:
  KoalaLaunchGameManagerTest() : RunningApp(1280, 768) {}

  std::size_t koalas() const {
    std::size_t count = 0;
    for (const auto& body : arcade::QMGameManager::space()->bodies()) {
      const auto* entity = body->entity<arcade::QMGameEntity>();
      count += entity && entity->spriteKey() == KoalaLaunchSpriteConsts::KOALA;
    }
    return count;
  }

  stage::Ref<KoalaPlayer> player = stage::make<KoalaPlayer>();
  KoalaLaunchGameManager& game = player->round();
};

TEST_F(KoalaLaunchGameManagerTest, TheTreeCanBeEmptied) {
  player->play(120);
  EXPECT_EQ(player->hangingFruits().size(), 100u);
  EXPECT_LE(player->emptyTheTree(100), 40);
  EXPECT_TRUE(player->hangingFruits().empty());
  EXPECT_EQ(game.goalCount(), 0);
  EXPECT_EQ(player->value(KoalaLaunchGameManager::GOAL_COUNT).toInteger(), 0);
}

TEST_F(KoalaLaunchGameManagerTest, OnlyAPulledSlingShoots) {
  const KoalaSling& sling = game.sling();
  const double length = sling.maxLength();
  EXPECT_GT(length, 100);
  game.attemptLaunch();
  game.startLaunch(sling.x() + 10, sling.y());
  game.attemptLaunch();
  game.startLaunch(sling.x() + length, sling.y());
  game.dragLaunch(sling.x() + length / 2, sling.y());
  game.attemptLaunch();
  EXPECT_EQ(koalas(), 0u);

  game.startLaunch(sling.x(), sling.y());
  game.dragLaunch(sling.x() + length / 2, sling.y());
  game.dragLaunch(sling.x() - length, sling.y());
  EXPECT_DOUBLE_EQ(sling.power(), 0.5);
  game.attemptLaunch();
  ASSERT_EQ(koalas(), 1u);
  EXPECT_NEAR(arcade::QMGameManager::space()->bodies().back()->velocity().x, -500, 1);
  game.startLaunch(sling.x(), sling.y());
  game.attemptLaunch();
  EXPECT_EQ(koalas(), 2u);
  player->play(60);
  EXPECT_EQ(sling.frame(), 0);
}

}  // namespace
}  // namespace koalalaunch
