#include "penpen/game/PenpenGameManager.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeConsts.h"
#include "child/players/penpen/PenpenPlayer.h"
#include "common/RunningApp.h"
#include "flights/LevelFaults.h"
#include "flights/Pilot.h"
#include "penpen/game/PenpenConsts.h"
#include "penpen/records/PenpenUserDataVO.h"

namespace penpen {
namespace {

using arcade::ArcadeSecretCodeVO;
using arcade::SecretCodeConsts;
using common::PobObject;
using flights::Pilot;
using players::PenpenPlayer;
using Game = PenpenGameManager;
using Record = PenpenUserDataVO;

class PenpenGameManagerTest : public common::RunningApp {
 protected:
  static void enable(const char* code) {
    ArcadeSecretCodeVO::createPenpenSecretCodeVO();
    ArcadeSecretCodeVO::getInstance().enableCode(code);
  }
  int told(const char* key) const { return player->value(key).toInteger(); }
  static PenpenPlayer::Hand keepAt(double height) {
    return [height](const PenpenFlight& flight) { return Pilot::presses(flight, height); };
  }
  // Whether he comes to the portal of level 1 at the height of an obstacle.
  bool flyIntoRock() { return player->flyUntil(Game::LEVEL_COMPLETE, keepAt(650)); }

  Record& record = Record::getInstance();
  // Made by each test, once its codes are on.
  stage::Ref<PenpenPlayer> player;
};

// One that takes the level's slow motion, when it has one.
flights::Flight flightThrough(int levelNum) {
  const Level level = LevelConsts::LEVELS_AR[levelNum - 1];
  std::optional<std::size_t> slowmo;
  for (std::size_t i = 0; i < level.size() && !slowmo; ++i)
    if (level[i].itemType == PobObject::SLOWMO) slowmo = i;
  const flights::Course course(level, flights::clearance(levelNum), slowmo);
  std::set<std::size_t> fish;
  for (const auto& prize : course.prizes()) fish.insert(prize.record);
  return flights::findFlight(course, flights::rhythm(levelNum), fish).value();
}

int pointsOf(const flights::Flight& flight, Level level) {
  int points = 0;
  for (const std::size_t prize : flight.prizes) {
    const std::string_view itemType = level[prize].itemType;
    if (itemType == PobObject::RED_FISH) points += 500;
    if (itemType == PobObject::GOLD_FISH) points += 200;
    if (itemType == PobObject::SILV_FISH) points += 100;
  }
  return points;
}

TEST_F(PenpenGameManagerTest, APlayCanBeFlownFromTheFirstPortalToTheLast) {
  player = stage::make<PenpenPlayer>();
  int score = 0;
  for (int levelNum = 1; levelNum <= 16; ++levelNum) {
    const flights::Flight flight = flightThrough(levelNum);
    player->fly(flight.presses);
    player->play(5);
    ASSERT_EQ(player->count(Game::LEVEL_COMPLETE), levelNum);
    EXPECT_GE(told(HUDConsts::POINTS), pointsOf(flight, LevelConsts::LEVELS_AR[levelNum - 1])) << levelNum;
    score += told(HUDConsts::POINTS);
    EXPECT_EQ(record.highestLevel(), levelNum < 7 ? 1u : levelNum < 13 ? 7u : 13u);
    if (levelNum < 16) player->game().startNextLevel();
  }
  const auto& reports = player->reports();
  EXPECT_EQ(reports[reports.size() - 2].event, Game::LEVEL_COMPLETE);
  EXPECT_EQ(reports.back().event, Game::SAVE_GAME_COMPLETE_ACCOMPLISHMENTS);
  EXPECT_EQ(reports.back().body.get("existingPoints").toInteger(), score);
  EXPECT_EQ(record.totalPoints(), static_cast<std::uint32_t>(score));
  EXPECT_EQ(record.count(Record::TIMES_CRASHED), 0u);
  EXPECT_GT(record.count(Record::SLOWMO_COLLECTED), 0u);
  player->game().startNextLevel();
  EXPECT_EQ(player->reports().back().event, Game::GAME_COMPLETE);
}

TEST_F(PenpenGameManagerTest, WhoNeverPressesFallsTenTimes) {
  player = stage::make<PenpenPlayer>();
  player->play(1);
  EXPECT_EQ(told(HUDConsts::LIVES), 10);
  EXPECT_EQ(told(HUDConsts::FUEL), 1000);
  player->play(2000);
  ASSERT_EQ(player->count(Game::RAN_OUT_OF_LIVES), 1);
  EXPECT_EQ(player->reports().back().step, 10 * 76);
  EXPECT_EQ(told(HUDConsts::LIVES), 0);
  EXPECT_EQ(record.count(Record::TIMES_CRASHED), 10u);
}

TEST_F(PenpenGameManagerTest, PointsOfLostRoundsOnlyCountForTheRecord) {
  player = stage::make<PenpenPlayer>();
  player->fly(110, keepAt(520));
  const int points = told(HUDConsts::POINTS);
  EXPECT_GT(points, 0);
  player->play(2000);
  EXPECT_GE(record.totalPoints(), static_cast<std::uint32_t>(points));
  ASSERT_EQ(player->reports().back().event, Game::RAN_OUT_OF_LIVES);
  EXPECT_EQ(player->reports().back().body.get("existingPoints").toInteger(), 0);
}

TEST_F(PenpenGameManagerTest, AnObstacleKnocksHimOutAndThePortalIsClosed) {
  player = stage::make<PenpenPlayer>();
  EXPECT_FALSE(flyIntoRock());
  EXPECT_EQ(player->count(Game::RAN_OUT_OF_LIVES), 1);
  player = stage::make<PenpenPlayer>();
  player->game().collidedWithObstacle();
  player->game().madeItToEndOfLevel();
  EXPECT_EQ(player->count(Game::LEVEL_COMPLETE), 0);
}

TEST_F(PenpenGameManagerTest, AGhostFliesThroughObstacles) {
  enable(SecretCodeConsts::PENPEN_CHEAT_GHOST_CODE);
  player = stage::make<PenpenPlayer>();
  EXPECT_TRUE(flyIntoRock());
  EXPECT_EQ(record.count(Record::TIMES_CRASHED), 0u);
}

TEST_F(PenpenGameManagerTest, WithEndlessLivesHeFallsForEver) {
  enable(SecretCodeConsts::PENPEN_CHEAT_UNLIMITED_LIVES_CODE);
  player = stage::make<PenpenPlayer>();
  player->play(20 * 76);
  EXPECT_EQ(player->count(Game::RAN_OUT_OF_LIVES), 0);
  EXPECT_EQ(record.count(Record::TIMES_CRASHED), 20u);
  EXPECT_EQ(told(HUDConsts::LIVES), 10);
}

TEST_F(PenpenGameManagerTest, ACodeTurnsAllButPortalsAndFuelIntoRedFish) {
  enable(SecretCodeConsts::PENPEN_CHEAT_ALL_RED_FISH_CODE);
  player = stage::make<PenpenPlayer>();
  EXPECT_TRUE(flyIntoRock());
  EXPECT_EQ(record.count(Record::SILVER_FISH_COLLECTED), 0u);
  EXPECT_EQ(record.totalPoints(), 500 * record.count(Record::RED_FISH_COLLECTED));
  EXPECT_GT(record.totalPoints(), 0u);
}

TEST_F(PenpenGameManagerTest, AnEmptyTankStaysEmpty) {
  player = stage::make<PenpenPlayer>();
  player->fly(std::vector(200, true));
  EXPECT_EQ(told(HUDConsts::FUEL), 0);
  player->fly({true});
  player->game().pickedUpFuel();
  player->fly(std::vector(10, true));
  EXPECT_EQ(told(HUDConsts::FUEL), 1000);
}

TEST_F(PenpenGameManagerTest, ThereAreAtMostTwentyFiveLives) {
  player = stage::make<PenpenPlayer>();
  for (int i = 0; i < 20; ++i) player->game().pickedUpLife();
  player->play(1);
  EXPECT_EQ(told(HUDConsts::LIVES), 25);
}

TEST_F(PenpenGameManagerTest, SlowMotionLastsSixSecondsAndIsNotExtended) {
  player = stage::make<PenpenPlayer>();
  player->game().pickedUpSlowmo();
  player->fly(200, keepAt(500));
  player->game().pickedUpSlowmo();
  player->fly(159, keepAt(500));
  EXPECT_EQ(player->game().xVeloc(), 5);
  player->fly(1, keepAt(500));
  EXPECT_EQ(player->game().xVeloc(), 10);
}

TEST_F(PenpenGameManagerTest, SceneryFillsTheScreenAndBeginsAnewWithTheRound) {
  player = stage::make<PenpenPlayer>();
  const auto leftEdge = [&](std::size_t layer) {
    const auto& entries = player->game().scene().layers[layer]->entries;
    return std::min(entries[0]->place.x, entries[1]->place.x);
  };
  ASSERT_TRUE(player->flyUntil(Game::LEVEL_COMPLETE, keepAt(500)));
  const double way = player->game().flight().x - PenpenGameRules::PENPEN_ORIG_X;
  for (const std::size_t layer : {1, 2}) {
    const double seen = way * player->game().scene().layers[layer]->xRatio;
    EXPECT_LE(leftEdge(layer), seen);
    EXPECT_GT(leftEdge(layer), seen - 1400);
  }
  player->game().startNextLevel();
  EXPECT_EQ(leftEdge(1), 0);
  EXPECT_EQ(leftEdge(2), 0);
}

TEST_F(PenpenGameManagerTest, AJellyfishBobs) {
  const auto jellyfish =
      stage::make<PobEntity>(*PobKind::find(PobObject::WATER_OBST_02), "WaterObst02_1", stage::Tag());
  const auto move = [&](int frames) {
    for (int i = 0; i < frames; ++i) jellyfish->pobMoveLoop();
    return jellyfish->y();
  };
  jellyfish->setPlace(900, 507);
  EXPECT_EQ(move(30), 447);
  EXPECT_EQ(move(30), 507);
  jellyfish->enterSlowmo();
  EXPECT_NEAR(move(10), 505, 1e-9);
  EXPECT_EQ(jellyfish->toString(), "[itemType: WaterObst02, spriteKey: WaterObst02_1, isOnStage: false]");
}

}  // namespace
}  // namespace penpen
