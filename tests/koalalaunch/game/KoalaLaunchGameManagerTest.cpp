#include "koalalaunch/game/KoalaLaunchGameManager.h"

#include "child/players/koalalaunch/KoalaPlayer.h"
#include "common/RunningApp.h"
#include "koalalaunch/game/KoalaLaunchSpriteConsts.h"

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

  // The last one of that colour hangs lowest, so nothing is in its way.
  stage::Ref<FruitTarget> tearOff(const char* colour) {
    player->play(120);
    const auto fruits = player->hangingFruits();
    const auto fruit = std::find_if(fruits.rbegin(), fruits.rend(),
                                    [=](const auto& each) { return each->spriteKey() == colour; });
    if (fruit == fruits.rend()) throw std::runtime_error("no such fruit");
    (*fruit)->body()->setVelocity({0, 3000});
    player->play(1);
    return *fruit;
  }

  stage::Ref<KoalaPlayer> player = stage::make<KoalaPlayer>();
  KoalaLaunchGameManager& game = player->round();
};

TEST_F(KoalaLaunchGameManagerTest, TheTreeCanBeEmptied) {
  player->play(120);
  EXPECT_EQ(player->hangingFruits().size(), 100u);
  EXPECT_THAT(player->emptyTheTree(100), testing::AllOf(testing::Ge(20), testing::Le(40)));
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

TEST_F(KoalaLaunchGameManagerTest, AnOrangeIsCountedAndFadesOnTheGround) {
  const int before = game.goalCount();
  const auto orange = tearOff(KoalaLaunchSpriteConsts::ORANGE);
  EXPECT_EQ(game.goalCount(), before - 1);
  EXPECT_EQ(player->value(KoalaLaunchGameManager::GOAL_COUNT).toInteger(), before - 1);
  EXPECT_EQ(orange->alpha(), 1);
  player->play(120);
  EXPECT_EQ(orange->alpha(), 0.5);
}

TEST_F(KoalaLaunchGameManagerTest, APurpleOneDropsAKoala) {
  const auto purple = tearOff(KoalaLaunchSpriteConsts::PURPLE);
  EXPECT_TRUE(purple->isOnStage());
  ASSERT_EQ(koalas(), 1u);
  const stage::Point koala = arcade::QMGameManager::space()->bodies().back()->position();
  EXPECT_EQ(koala.y, -10);
  EXPECT_TRUE(koala.x >= 100 && koala.x <= 550 && koala.x == std::floor(koala.x)) << koala.x;
}

TEST_F(KoalaLaunchGameManagerTest, ARedOneThrowsAwayWhatIsNear) {
  const auto red = tearOff(KoalaLaunchSpriteConsts::RED);
  EXPECT_FALSE(red->isOnStage());
  int thrown = 0;
  for (const auto& fruit : game.fruits()) {
    const stage::Body& body = *fruit->body();
    const stage::Point way{body.position().x - red->x(), body.position().y - red->y()};
    const double push = std::max(0., 300 - std::hypot(way.x, way.y)) / 300;
    EXPECT_NEAR(body.velocity().x * body.mass(), way.x * push, 1);
    EXPECT_NEAR(body.velocity().y * body.mass(), way.y * push, 1);
    thrown += push > 0;
  }
  EXPECT_GT(thrown, 10);
}

}  // namespace
}  // namespace koalalaunch
