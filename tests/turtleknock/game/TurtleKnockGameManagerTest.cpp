/*
 * Plays small levels of the turtle game through KnockPlayer and checks points, shots, damage and
 * the events at the end of a round. A test describes its pieces, play turns them into the JSON of
 * a level, and playText puts that into the shared module record before the player is made. The
 * player then fires and steps the round, and the tests read the result from the round, the
 * player's counts or the user's record. The last test leaves the test levels aside and plays a
 * real one.
 */
#include "turtleknock/game/TurtleKnockGameManager.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeConsts.h"
#include "child/players/turtleknock/KnockPlayer.h"
#include "common/RunningApp.h"
#include "common/tools/QMJson.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"
#include "turtleknock/rules/TKSpriteConsts.h"
#include "turtleknock/rules/TurtleKnockEvents.h"

namespace turtleknock {
namespace {

using players::KnockPlayer;
using Game = TurtleKnockGameManager;

// Levels of a few pieces, each named with its place.
class TurtleKnockGameManagerTest : public common::RunningApp {
 protected:
  struct Piece {
    const char* constant;
    double x;
    double y;
    double rotation = 0;
  };

  // The shots are set for each test because those left over are worth points. The star limits are
  // the same in all these levels.
  stage::Ref<KnockPlayer> play(const std::vector<Piece>& pieces, int shots = 3) {
    stage::Value list = stage::Value::list();
    for (const Piece& piece : pieces)
      list.push(stage::Record{{"x", piece.x},
                              {"y", piece.y},
                              {"rotation", piece.rotation},
                              {"scale", 1},
                              {"className", piece.constant}});
    return playText(common::QMJson::stringify(
        stage::Record{{"twoStar", 4000}, {"threeStar", 5000}, {"numShots", shots}, {"levels", list}}));
  }
  stage::Ref<KnockPlayer> playText(const std::string& text) {
    // With levelTest on, the round is built from the text in `level`. The player takes no
    // arguments, so all of this must be set before it is made.
    chosen.levelTest = true;
    chosen.worldNum = chosen.levelNum = 1;
    chosen.level = text;
    return stage::make<KnockPlayer>();
  }
  // Counts among the pieces that can move and are still dry, not among those given to play: metal
  // is not in this list, so in a level of METAL_LARGE and WOOD_MED the wood is 0. The numbers
  // shift when a piece goes, and at() throws when there is none.
  static TKPobEntity& pob(const KnockPlayer& player, std::size_t index = 0) {
    return *player.round().dryDynamicPhysEntities().at(index);
  }

  TurtleKnockModuleVO& chosen = TurtleKnockModuleVO::getInstance();
  TurtleKnockUserDataVO& record = TurtleKnockUserDataVO::getInstance();
};

TEST_F(TurtleKnockGameManagerTest, ShotsThatAreLeftArePaidWhenAllTurtlesSwim) {
  const auto player = play({{"METAL_MED", 600, 420}, {"TURTLE_BLUE", 600, 392}}, 4);
  player->shoot(24.5);
  player->finish();
  ASSERT_TRUE(player->isPassed());
  // One turtle brings 1000, and one of the four shots was fired, so three are paid: 4000 in all.
  EXPECT_EQ(player->reports().back().body.get("points").toNumber(), 1000 + 3 * 1000);
  // Paying uses the shots up, so the display ends at 0 though one was fired.
  EXPECT_EQ(player->value(TurtleKnockHUDEvents::SHOTS).toInteger(), 0);
  EXPECT_EQ(record.totalPoints(), 4000u);
}

TEST_F(TurtleKnockGameManagerTest, TheBonusOfAShotStandsOnTheScreen) {
  const auto player = play({{"METAL_MED", 600, 420}, {"TURTLE_BLUE", 600, 392}}, 4);
  // Leaves three of the four shots. The loop then stops as soon as the first of them is paid,
  // while its picture is up; the limit of 2000 steps keeps a round that pays nothing from running
  // forever.
  player->shoot(24.5);
  while (player->round().remainingShots() == 3 && player->step() < 2000) player->play(1);
  int bonuses = 0;
  for (const auto& layer : player->round().scene().layers)
    for (const auto& picture : layer->entries) {
      constexpr double PARKED = -500;
      // Pictures left of -500 are out of use and don't count as bonuses.
      if (picture->spriteKey != TKSpriteConsts::POINTS_1000 || picture->place.x < PARKED) continue;
      ++bonuses;
      // The frame's corner is an offset from the picture's place, so their sum is the left edge.
      // At 0 or more, nothing is cut off at that side.
      const auto& frame = Game::gameRipper()->frames(picture->spriteKey)->at(picture->frame);
      EXPECT_GE(picture->place.x + frame.corner.x, 0);
    }
  EXPECT_EQ(bonuses, 1);
}

TEST_F(TurtleKnockGameManagerTest, WithoutShotsADryTurtleLosesTheRoundOnce) {
  const auto player = play({{"METAL_MED", 600, 420}, {"TURTLE_BLUE", 600, 392}}, 1);
  // Fired steeply, this misses the turtle and uses the one shot there is.
  player->shoot(80);
  player->finish();
  // The round is already lost, so another attempt must not report the failure again.
  player->shoot(24.5);
  player->finish();
  EXPECT_EQ(player->count(Game::LEVEL_FAILED), 1);
  EXPECT_EQ(player->count(Game::LEVEL_COMPLETE), 0);
}

TEST_F(TurtleKnockGameManagerTest, WhoFiresWhileTheBonusIsPaidGetsLessOfIt) {
  const auto player = play({{"METAL_MED", 600, 420}, {"TURTLE_BLUE", 600, 392}}, 3);
  player->shoot(24.5);
  while (player->round().remainingShots() == 2 && player->step() < 2000) player->play(1);
  // One of three shots hit the turtle and one has been paid, so this fires the last one, which
  // can't be paid any more: 1000 + 1000 instead of 3000.
  player->shoot(24.5);
  player->finish();
  EXPECT_EQ(player->count(Game::LEVEL_COMPLETE), 1);
  EXPECT_EQ(player->round().points(), 2000);
}

TEST_F(TurtleKnockGameManagerTest, TheCannonOnlyPointsWhereItCan) {
  const auto player = play({{"METAL_MED", 600, 420}, {"TURTLE_BLUE", 600, 392}}, 3);
  // Neither angle fires, so no shot is used up.
  for (const double angle : {-1., 87.5}) player->shoot(angle);
  EXPECT_EQ(player->round().remainingShots(), 3);
  // Both 0 and 87 still fire, and so does 95, though 87.5 does not: the angles allowed are not one
  // unbroken range.
  for (const double angle : {0., 87., 95.}) player->shoot(angle);
  EXPECT_EQ(player->round().remainingShots(), 0);
}

TEST_F(TurtleKnockGameManagerTest, WoodBreaksInThreeSteps) {
  const auto player = play({{"METAL_LARGE", 600, 420}, {"WOOD_MED", 600, 405}});
  TKPobEntity& wood = pob(*player);
  // The damage adds up over the hits: 600 shows nothing, 700 is the first crack, 2000 the second,
  // and 2001 breaks the wood. That last hit alone returns true.
  EXPECT_FALSE(wood.damage(600));
  EXPECT_EQ(wood.frame(), 0);
  EXPECT_FALSE(wood.damage(100));
  EXPECT_EQ(wood.frame(), 1);
  EXPECT_FALSE(wood.damage(1300));
  EXPECT_EQ(wood.frame(), 2);
  EXPECT_TRUE(wood.damage(1));
  EXPECT_TRUE(wood.markedForDeletion());
}

TEST_F(TurtleKnockGameManagerTest, ABombSetsOffTheNextOne) {
  // Bombs and near wood stand 110 apart. The wood at 820 is 220 from the first bomb, so it is the
  // second one that has it in close reach; the wood at 1200 is 490 from that.
  const auto player = play({{"METAL_LARGE", 600, 420},
                            {"BOMB", 600, 380},
                            {"METAL_LARGE", 710, 420},
                            {"BOMB", 710, 380},
                            {"METAL_LARGE", 820, 420},
                            {"WOOD_MED", 820, 405},
                            {"METAL_LARGE", 1200, 420},
                            {"WOOD_MED", 1200, 405}});
  // Two bombs and two pieces of wood; the four metal pieces under them are not counted.
  ASSERT_EQ(player->round().dryDynamicPhysEntities().size(), 4u);
  player->shoot(24);
  // What is far away stays; the rest is gone.
  EXPECT_EQ(player->round().dryDynamicPhysEntities().size(), 1u);
  // Two bombs at 600 and one piece of wood at 150 make 1350. It is a lower limit, so further
  // points don't fail the test.
  EXPECT_GE(player->round().points(), 600 + 600 + 150);
}

TEST_F(TurtleKnockGameManagerTest, AnElasticPadThrowsBack) {
  const auto fall = [this](const char* ground) {
    const auto player = play({{ground, 600, 500}, {"WHEEL", 600, 100}});
    double top = 0;
    for (int i = 0; i < 60; ++i) {
      player->play(1);
      // y grows downwards, so the sign is turned to get the speed upwards. The highest of 60 steps
      // is kept, as the moment of the bounce depends on the ground.
      top = std::max(top, -pob(*player).body()->velocity().y);
    }
    return top;
  };
  // The margin of 20 keeps an ordinary small rebound from passing as elastic.
  EXPECT_GT(fall("ELASTIC"), fall("METAL_LARGE") + 20);
}

TEST_F(TurtleKnockGameManagerTest, WhatLeavesAtASideIsOverboard) {
  const auto player = play(
      {{"METAL_LARGE", 600, 420}, {"WHEEL", 600, 385}, {"METAL_MED", 800, 420}, {"TURTLE_RED", 800, 392}});
  pob(*player, 0).setX(-150);
  // Just inside the right edge: at 1999 the turtle still counts as aboard, while the wheel at -150
  // is gone and brings its 300.
  pob(*player, 1).setX(1999);
  player->play(1);
  EXPECT_EQ(player->round().points(), 300);
  // The wheel has left the list, so 0 is now the turtle. One unit further right it is overboard:
  // 300 + 1000.
  pob(*player, 0).setX(2000);
  player->play(1);
  EXPECT_EQ(player->round().points(), 1300);
  EXPECT_EQ(player->round().turtlesLeft(), 0);
}

TEST_F(TurtleKnockGameManagerTest, ATestLevelMayBeAnything) {
  // Text that is empty, broken or of the wrong shape still gives a round, but one without shots.
  for (const char* text : {"", "{", "[]", R"({"levels":3})"}) {
    const auto player = playText(text);
    EXPECT_EQ(player->round().remainingShots(), 0) << text;
  }
  // The last piece is the ordinary one. The others have an odd class name, are a cannonball, are
  // scaled by 900 or lack a y, and they must not spoil the level: its two shots are kept and the
  // points come to exactly 300.
  const auto player = playText(R"({"numShots":2,"levels":[
      {"x":300,"y":400,"rotation":0,"scale":1,"className":"MetalMed"},
      {"x":300,"y":400,"rotation":0,"scale":1,"className":"CANNONBALL"},
      {"x":300,"y":400,"rotation":0,"scale":900,"className":"CRATE"},
      {"x":300,"rotation":0,"scale":1,"className":"CRATE"},
      {"x":300,"y":200,"rotation":0,"scale":1,"className":"CRATE"}]})");
  EXPECT_EQ(player->round().remainingShots(), 2);
  player->shoot(45);
  EXPECT_EQ(player->round().points(), 300);
}

TEST_F(TurtleKnockGameManagerTest, TheLastLevelOpensTheNextWorldUnlessACodeHelped) {
  const auto finishLastLevel = [this] {
    chosen.levelTest = false;
    chosen.worldNum = 1;
    chosen.levelNum = 20;
    const auto player = stage::make<KnockPlayer>();
    // Goes over a copy, so a change to the round's list can't upset the loop. At -200 everything
    // is past the left edge, and one step then clears the level without a shot.
    for (const auto& entity : std::vector(player->round().dryDynamicPhysEntities())) entity->setX(-200);
    player->play(1);
    player->finish();
    EXPECT_TRUE(player->isPassed());
    return player->count(Game::WORLD_COMPLETE);
  };
  using Codes = arcade::ArcadeSecretCodeVO;
  Codes::createTurtleKnockSecretCodeVO();
  Codes::getInstance().enableCode(arcade::SecretCodeConsts::TK_ZERO_GRAVITY_CODE);
  // The level is passed even with the code on, but it opens no world and earns no stars. This run
  // must come first, since a world once opened would hide the difference.
  EXPECT_EQ(finishLastLevel(), 0);
  EXPECT_TRUE(record.isWorldLocked(2));
  EXPECT_EQ(record.retrieveLevelStarRating(1, 20), 0);
  Codes::getInstance().clearVO();
  EXPECT_EQ(finishLastLevel(), 1);
  EXPECT_FALSE(record.isLevelLocked(2, 1));
  EXPECT_EQ(record.retrieveLevelStarRating(1, 20), 3);
  // The second world is open by now, so passing the level again doesn't announce it anew.
  EXPECT_EQ(finishLastLevel(), 0);
}

}  // namespace
}  // namespace turtleknock
