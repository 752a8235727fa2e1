#include "sheepbounce/game/SheepBounceGameManager.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeConsts.h"
#include "child/players/sheepbounce/BouncePlayer.h"
#include "common/RunningApp.h"
#include "sheepbounce/records/SheepBounceUserDataVO.h"

namespace sheepbounce {
namespace {

using arcade::ArcadeSecretCodeVO;
using players::BouncePlayer;
using C = arcade::SecretCodeConsts;
using Game = SheepBounceGameManager;

constexpr int SECOND = 60;
constexpr int WHOLE_TIME = Game::GAME_LENGTH * SECOND;

class SheepBounceGameManagerTest : public common::RunningApp {
 protected:
  SheepBounceGameManagerTest() { ArcadeSecretCodeVO::createSheepBounceSecretCodeVO(); }

  static stage::Ref<BouncePlayer> start(const char* code = nullptr) {
    if (code) ArcadeSecretCodeVO::getInstance().enableCode(code);
    return stage::make<BouncePlayer>();
  }
  static stage::Ref<InteractableItem> awaitItem(BouncePlayer& player) {
    while (player.round().items().empty()) player.play(1);
    return player.round().items().front();
  }
  // Brings the sheep to the item, which it then touches.
  static void bringTogether(BouncePlayer& player, const InteractableItem& item) {
    player.sheep().setPlace(item.x(), item.y());
    player.play(1);
  }
  static int score(const BouncePlayer& player) { return player.value(Game::CURRENT_SCORE).toInteger(); }
};

TEST_F(SheepBounceGameManagerTest, TheSheepCanBeKeptUpForAMinute) {
  const auto player = start();
  player->play(SECOND);
  const int score0 = score(*player);
  for (int second = 0, before = score0; second < 60; ++second) {
    player->play(SECOND);
    EXPECT_GE(score(*player), before) << second;
    before = score(*player);
  }
  EXPECT_GE(score(*player), 60);
  EXPECT_EQ(player->round().currentHighScore(), score(*player));
}

TEST_F(SheepBounceGameManagerTest, TheSheepCanClimbToTheStarsInTheUpperHalf) {
  const auto player = start(C::SHEEP_ALL_POINTS_PICKUPS_CODE);
  int reached = 0;
  while (player->step() < 30 * SECOND) {
    player->play(1);
    player->aim = {512, 560};
    for (const auto& star : player->round().items()) {
      if (star->y() > player->round().height() / 2) continue;
      if (star->currentState() < InteractableItem::STATE_USER_INTERACTED)
        player->aim = {star->x(), star->y()};
      if (star->currentState() == InteractableItem::STATE_USER_INTERACTED && star->frame() == 6) ++reached;
    }
  }
  EXPECT_GT(reached, 0);
}

TEST_F(SheepBounceGameManagerTest, ALandingTakesTheScoreButNotTheHighScore) {
  SheepBounceUserDataVO::getInstance().setAllTimeHighScore(1);
  const auto player = start();
  player->isResting = true;
  player->play(2);
  EXPECT_EQ(player->sheep().state(), PlayerEntity::STATE_STANDING);
  EXPECT_EQ(player->value(Game::TIME).toInteger(), 90);
  player->isResting = false;
  while (score(*player) < 3) player->play(1);
  player->isResting = true;
  while (player->sheep().state() != PlayerEntity::STATE_GROUND_HIT) player->play(1);
  player->play(1);
  EXPECT_EQ(score(*player), 0);
  EXPECT_EQ(player->value(Game::CURRENT_HIGH_SCORE).toInteger(), 3);
  EXPECT_EQ(player->value(Game::ALL_TIME_HIGH_SCORE).toInteger(), 3);
  player->play(PlayerEntity::TIME_SPENT_WHEN_GROUND_HIT + PlayerEntity::TIME_SPENT_STANDING_B4_EATING);
  EXPECT_EQ(player->sheep().state(), PlayerEntity::STATE_IDLE);
}

TEST_F(SheepBounceGameManagerTest, OnTheGroundTheGameEndsWithTheClock) {
  const auto player = start(C::SHEEP_ALL_POINTS_PICKUPS_CODE);
  player->isResting = true;
  player->play(WHOLE_TIME - 1);
  EXPECT_EQ(player->count(Game::GAME_COMPLETE), 0);
  player->play(SECOND);
  ASSERT_EQ(player->count(Game::GAME_COMPLETE), 1);
  EXPECT_EQ(player->reports().front().step, WHOLE_TIME);
  EXPECT_FALSE(player->round().overtimeCompleted);
  EXPECT_TRUE(player->round().items().empty());
}

TEST_F(SheepBounceGameManagerTest, InTheAirItGoesOnUntilTheLanding) {
  for (const bool staysUp : {false, true}) {
    const auto player = start();
    player->play(WHOLE_TIME);
    EXPECT_EQ(player->count(Game::GAME_COMPLETE), 0);
    player->play(SECOND);
    player->isResting = !staysUp;
    ASSERT_TRUE(player->playUntil(Game::GAME_COMPLETE, Game::OVERTIME_AMOUNT + 3 * SECOND));
    const BouncePlayer::Report& end = player->reports().front();
    EXPECT_EQ(end.step > WHOLE_TIME + Game::OVERTIME_AMOUNT, staysUp);
    EXPECT_EQ(player->round().overtimeCompleted, staysUp);
    EXPECT_EQ(end.body.get("highScore").toInteger(), player->round().currentHighScore());
    player->play(SECOND);
    EXPECT_EQ(player->count(Game::GAME_COMPLETE), 1);
  }
}

TEST_F(SheepBounceGameManagerTest, OfTwoSheepTheLastOneCounts) {
  const auto player = start(C::SHEEP_ALL_MULTIBALL_CODE);
  while (score(*player) < 2) player->play(1);
  const auto item = awaitItem(*player);
  player->isResting = true;
  bringTogether(*player, *item);
  ASSERT_EQ(player->round().characters().size(), 2u);
  const stage::Ref<PlayerEntity> first = player->round().characters()[0];
  const stage::Ref<PlayerEntity> second = player->round().characters()[1];
  EXPECT_NEAR(second->x() - first->x(), first->width(), 10);
  const int before = score(*player);
  while (player->round().characters().size() == 2) player->play(1);
  EXPECT_EQ(score(*player), before);
  player->play(3 * SECOND);
  EXPECT_EQ(score(*player), 0);
  EXPECT_NE(first->isOnStage(), second->isOnStage());
}

TEST_F(SheepBounceGameManagerTest, AStarCountsOnceAndABouncerOnlyKicks) {
  struct {
    const char* code;
    bool isWorthPoints;
  } const cases[] = {{C::SHEEP_ALL_POINTS_PICKUPS_CODE, true}, {C::SHEEP_ALL_BOUNCERS_CODE, false}};
  for (const auto& each : cases) {
    const auto player = start(each.code);
    player->isResting = true;
    const auto item = awaitItem(*player);
    bringTogether(*player, *item);
    const auto* star = dynamic_cast<const PointsPickup*>(item.get());
    ASSERT_EQ(star != nullptr, each.isWorthPoints);
    const int points = star ? star->points() : 0;
    EXPECT_EQ(score(*player), points);
    EXPECT_EQ(player->sheep().body()->velocity().y < -600, !each.isWorthPoints);
    player->play(1);
    player->sheep().setPlace(100, 300);
    player->play(2);
    bringTogether(*player, *item);
    EXPECT_EQ(score(*player), points);
    player->play(2 * SECOND);
    EXPECT_FALSE(item->isOnStage());
  }
}

TEST_F(SheepBounceGameManagerTest, AnItemStaysFiveSeconds) {
  const auto player = start(C::SHEEP_ALL_POINTS_PICKUPS_CODE);
  player->isResting = true;
  const auto item = awaitItem(*player);
  player->play(300);
  EXPECT_TRUE(item->isOnStage());
  player->play(1);
  EXPECT_FALSE(item->isOnStage());
}

TEST_F(SheepBounceGameManagerTest, EveryCharacterStandsAndBounces) {
  for (const char* code :
       {C::SHEEP_PINK_SHEEP_CODE, C::SHEEP_KOALA_CODE, C::SHEEP_PENPEN_CODE, C::SHEEP_WORD_MONSTER_CODE}) {
    const auto player = start(code);
    player->isResting = true;
    const double y = player->sheep().y();
    player->play(SECOND);
    EXPECT_NEAR(player->sheep().y(), y, 2) << code;
    EXPECT_EQ(player->sheep().state(), PlayerEntity::STATE_STANDING) << code;
    player->round().tapWithUserBit(player->sheep().x() - 15, player->sheep().y() - 20);
    player->play(10);
    EXPECT_LT(player->sheep().y(), y - 60) << code;
  }
}

// Friction on two sides would hold it there for ever, and the game with it.
TEST_F(SheepBounceGameManagerTest, NoCharacterStaysInTheCornerAboveTheScreen) {
  const auto player = start(C::SHEEP_WORD_MONSTER_CODE);
  player->isResting = true;
  for (int degrees = 10; degrees < 360; degrees += 20) {
    player->sheep().setPlace(38, -150);
    player->sheep().setRotation(degrees);
    player->sheep().body()->setVelocity({-300, -600});
    player->play(3 * SECOND);
    EXPECT_GT(player->sheep().y(), 0) << degrees;
  }
}

}  // namespace
}  // namespace sheepbounce
