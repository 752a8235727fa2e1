#include "turtleknock/records/TurtleKnockUserDataVO.h"

#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "turtleknock/records/TKLevelStarCalculator.h"

namespace turtleknock {
namespace {

class TurtleKnockUserDataVOTest : public testing::Test {
 protected:
  ~TurtleKnockUserDataVOTest() override { common::Singletons::reset(); }

  stage::Value stored() { return common::QMJson::parse(record.encode().get("data").text()); }

  TurtleKnockUserDataVO& record = TurtleKnockUserDataVO::getInstance();
};

TEST_F(TurtleKnockUserDataVOTest, ANewPlayerBeginsWithTheFirstLevel) {
  for (const char* empty : {"", "  ", "null", R"({"levelData":7})", R"({"levelData":{"world01":[1]}})"}) {
    record.clear();
    record.decode(empty);
    EXPECT_FALSE(record.isWorldLocked(1)) << empty;
    EXPECT_TRUE(record.isWorldLocked(2)) << empty;
    EXPECT_FALSE(record.isLevelLocked(1, 1)) << empty;
    EXPECT_TRUE(record.isLevelLocked(1, 2)) << empty;
    EXPECT_TRUE(record.isLevelLocked(2, 1)) << empty;
  }
}

TEST_F(TurtleKnockUserDataVOTest, AWorldThatIsMissingOpensAfterTheOneBefore) {
  record.decode(R"({"levelData":{"world01":{"worldLocked":false,"level20":{"locked":false,"starRating":2}},
                    "world03":{"worldLocked":true}}})");
  EXPECT_FALSE(record.isWorldLocked(2));
  EXPECT_FALSE(record.isLevelLocked(2, 1));
  EXPECT_TRUE(record.isLevelLocked(2, 2));
  EXPECT_TRUE(record.isWorldLocked(3));
}

TEST_F(TurtleKnockUserDataVOTest, ResultsOnlyRise) {
  record.updateLevelStarRating(1, 3, 3);
  record.updateLevelStarRating(1, 3, 1);
  EXPECT_EQ(record.retrieveLevelStarRating(1, 3), 3);
  for (const double score : {0, 2500, 1200}) record.updateLevelHighScore(1, 3, score);
  record.incrementTimesLevelPassed(1, 3);
  record.incrementTimesLevelPassed(1, 3);
  const stage::Value level = stored().get("levelData").get("world01").get("level03");
  EXPECT_EQ(level.get("highScore").toNumber(), 2500);
  EXPECT_EQ(level.get("passed").toNumber(), 2);
}

TEST_F(TurtleKnockUserDataVOTest, AnOpenWorldKeepsItsLocks) {
  record.unlockWorld(2);
  EXPECT_FALSE(record.isWorldLocked(2));
  EXPECT_FALSE(record.isLevelLocked(2, 1));
  record.decode(R"({"levelData":{"world03":{"worldLocked":false,"level01":{"locked":true}}}})");
  record.unlockWorld(3);
  EXPECT_TRUE(record.isLevelLocked(3, 1));
}

TEST_F(TurtleKnockUserDataVOTest, WhatDoesNotExistIsReported) {
  std::vector<std::string> errors;
  const auto owner = stage::make<stage::Object>();
  common::QMLogger::setSendErrorReportCallback(
      {owner.get(),
       [&](const common::QMError& error, const stage::Value&) { errors.push_back(error.message); }});
  EXPECT_FALSE(record.isThereAnotherLevelForThisWorld(1, 20));
  EXPECT_TRUE(record.isThereAnotherWorldForThisGame(2));
  EXPECT_FALSE(record.isThereAnotherWorldForThisGame(3));
  EXPECT_THAT(errors, testing::IsEmpty());
  EXPECT_FALSE(record.isWorldLocked(4));
  EXPECT_EQ(record.retrieveLevelStarRating(1, 21), 0);
  record.unlockLevel(1, 0);
  EXPECT_THAT(errors, testing::ElementsAre(
                          "TK - Tried to check isWorldLocked for an invalid World number.",
                          "TK - Tried to get level star rating for an invalid World or Level number.",
                          "TK - Tried to unlock a Level with an invalid World or Level number."));
}

TEST(TKLevelStarCalculatorTest, PointsBecomeStars) {
  const TKLevelLayoutObject level(
      common::QMJson::parse(R"({"twoStar":3000,"threeStar":4000,"numShots":5,"levels":[]})"));
  const std::map<double, int> stars = {{-5, 0}, {0, 0}, {1, 1}, {2999, 1}, {3000, 2}, {3999, 2}, {4000, 3}};
  for (const auto& [points, wanted] : stars)
    EXPECT_EQ(TKLevelStarCalculator::calculateLevelStarRating(points, level), wanted) << points;
  const TKLevelLayoutObject bare(common::QMJson::parse(R"({"levels":[]})"));
  EXPECT_EQ(TKLevelStarCalculator::calculateLevelStarRating(500, bare), 0);
}

}  // namespace
}  // namespace turtleknock
