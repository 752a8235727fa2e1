#include "child/players/turtleknock/KnockPlayer.h"
#include "child/players/turtleknock/LevelPlan.h"
#include "child/players/turtleknock/ShotsTable.h"
#include "common/tools/Singletons.h"
#include "stage/Runtime.h"
#include "stage/time/Random.h"
#include "turtleknock/levels/LevelTexts.h"
#include "turtleknock/levels/TurtleKnockLevelConsts.h"
#include "turtleknock/records/TKLevelStarCalculator.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"

namespace turtleknock {
namespace {

using players::KnockPlayer;

// Plays all levels of a world with the shots that are known to pass them. Nobody looks, so there is no art.
class LevelsTest : public testing::TestWithParam<int> {
 protected:
  ~LevelsTest() override {
    common::Singletons::reset();
    std::cerr.rdbuf(errors_);
    std::clog.rdbuf(log_);
  }

  static std::string nameOf(int levelNum) {
    return "world" + std::to_string(GetParam()) + (levelNum < 10 ? "/0" : "/") + std::to_string(levelNum);
  }

  static stage::Ref<KnockPlayer> open(int levelNum) {
    TurtleKnockModuleVO::getInstance().worldNum = GetParam();
    TurtleKnockModuleVO::getInstance().levelNum = levelNum;
    return stage::make<KnockPlayer>();
  }

  static void expectSound(int levelNum) {
    const auto player = open(levelNum);
    EXPECT_TRUE(player->isAtRest());
    EXPECT_EQ(player->round().points(), 0);
    EXPECT_GT(player->round().turtlesLeft(), 0);
    for (const auto& pob : player->round().dryDynamicPhysEntities())
      EXPECT_TRUE(!TKPobKind::isTurtle(pob->itemType()) || pob->frame() == 0) << "a turtle is hurt";
  }

  // None for a level that is not passed.
  static int stars(int levelNum, const std::vector<double>& shots) {
    const auto player = open(levelNum);
    player->shootAll(shots);
    player->finish();
    if (!player->isPassed()) return 0;
    return TKLevelStarCalculator::calculateLevelStarRating(
        player->round().points(), TurtleKnockLevelConsts::ALL_WORLDS_AR()[GetParam() - 1][levelNum - 1]);
  }

 private:
  static stage::StartOptions options() {
    stage::StartOptions options = stage::StartOptions::driven();
    options.dataFolder = "tests/turtleknock";
    return options;
  }

  // They would tell of nothing but missing art.
  std::streambuf* errors_ = std::cerr.rdbuf(nullptr);
  std::streambuf* log_ = std::clog.rdbuf(nullptr);
  stage::Runtime runtime_{options()};
};

TEST_P(LevelsTest, AllCanBePassedWithThreeStars) {
  const players::ShotsTable table;
  const auto& levels = TurtleKnockLevelConsts::ALL_WORLDS_AR()[GetParam() - 1];
  ASSERT_EQ(levels.size(), 20u);
  for (int levelNum = 1; levelNum <= 20; ++levelNum) {
    const std::string name = nameOf(levelNum);
    SCOPED_TRACE(name);
    expectSound(levelNum);
    EXPECT_EQ(stars(levelNum, table.at(name).best), 3);
    EXPECT_GT(stars(levelNum, table.at(name).clumsy), 0);
  }
}

INSTANTIATE_TEST_SUITE_P(Worlds, LevelsTest, testing::Values(1, 2, 3));

class FirstLevelsTest : public LevelsTest {};

TEST_P(FirstLevelsTest, MostWhoAimAtTheTurtlesPass) {
  constexpr int CHILDREN = 12;
  for (int levelNum = 1; levelNum <= 4; ++levelNum) {
    int passed = 0;
    for (int child = 1; child <= CHILDREN; ++child) {
      const auto player = open(levelNum);
      stage::Random::instance().seed(child);
      player->shootAtTurtles(1);
      player->finish();
      passed += player->isPassed();
    }
    EXPECT_GT(passed, CHILDREN / 2) << levelNum;
  }
}

INSTANTIATE_TEST_SUITE_P(Worlds, FirstLevelsTest, testing::Values(1));

class PadsTest : public LevelsTest {};

TEST_P(PadsTest, SomeLevelsNeedTheirElasticPads) {
  const players::ShotsTable table;
  auto& chosen = TurtleKnockModuleVO::getInstance();
  chosen.levelTest = true;
  for (const int levelNum : {1, 2, 3, 6, 12, 15, 18, 20}) {
    SCOPED_TRACE(levelNum);
    chosen.level = levelTexts()[GetParam() - 1][levelNum - 1];
    // Pieces that the game doesn't know are left out.
    for (std::size_t at; (at = chosen.level.find(R"("ELASTIC")")) != std::string::npos;)
      chosen.level.replace(at, 9, R"("")");
    EXPECT_EQ(stars(levelNum, table.at(nameOf(levelNum)).best), 0);
  }
}

INSTANTIATE_TEST_SUITE_P(Worlds, PadsTest, testing::Values(3));

TEST(LevelPlanTest, TheFirstWorldKeepsToItsPlan) {
  const auto& levels = TurtleKnockLevelConsts::ALL_WORLDS_AR()[0];
  for (std::size_t i = 0; i < levels.size(); ++i)
    EXPECT_THAT(players::LevelPlan::WORLD_01[i].faults(levels[i]), testing::IsEmpty()) << "level " << i + 1;
}

TEST(LevelPlanTest, TheFirstLevelIsGivenToTheLetter) {
  EXPECT_EQ(
      levelTexts()[0][0],
      R"({"twoStar":4000,"threeStar":5000,"numShots":5,"levels":[{"x":464,"y":518,"rotation":0,"scale":1,"className":"METAL_MED"},{"x":618,"y":421,"rotation":0,"scale":1,"className":"METAL_MED"},{"x":782,"y":341,"rotation":0,"scale":1,"className":"METAL_MED"},{"x":463,"y":486,"rotation":0,"scale":1,"className":"TURTLE_BLUE"},{"x":619,"y":388,"rotation":0,"scale":1,"className":"TURTLE_BLUE"},{"x":785,"y":309,"rotation":0,"scale":1,"className":"TURTLE_BLUE"}]})"
      "\n");
}

TEST(LevelPlanTest, TheOtherWorldsUseEveryKindOfPiece) {
  std::set<std::string_view> types;
  for (const int world : {1, 2})
    for (const TKLevelLayoutObject& level : TurtleKnockLevelConsts::ALL_WORLDS_AR()[world])
      for (const TKPobObject& piece : level.levelAr()) types.insert(piece.itemType);
  EXPECT_EQ(types.size(), 25u);
  EXPECT_FALSE(types.contains(""));
}

}  // namespace
}  // namespace turtleknock
