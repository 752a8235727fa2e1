#include "common/SpriteTest.h"
#include "common/tools/QMLogger.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/pictures/TrophySpriteComponent.h"

namespace common {
namespace {

class AnimatedSpriteComponentTest : public SpriteTest {
 protected:
  struct Sprite : AnimatedSpriteComponent {
    int shown() const { return bitmapSkin()->buffer() ? colour(bitmapSkin()->buffer()) : 0; }
    void playOnce() { updateCurAnimFrame(false); }
    void playBack() { updateCurAnimFrame(false, true); }
    void moveLoop() override { ++moves; }
    int moves = 0;
  };

  AnimatedSpriteComponentTest() {
    ripper->ripMovieClip(art("Fish", 3), "Fish");
    sprite->setupAnimatedSpriteComponent(ripper, "Fish");
    sprite->enableMe();
  }

  std::string play(int steps) {
    std::string shown;
    for (int i = 0; i < steps; ++i) {
      sprite->animateMe();
      shown += std::to_string(sprite->shown());
    }
    return shown;
  }

  stage::Ref<Sprite> sprite = stage::make<Sprite>();
};

TEST_F(AnimatedSpriteComponentTest, PicturesStandAsLongAsTheFrameSkipSays) {
  EXPECT_EQ(sprite->shown(), 1);
  EXPECT_EQ(play(16), "2222233333111112");
  sprite->setFrameSkip();
  EXPECT_EQ(play(7), "2331122");
  sprite->setFrameSkip(0);
  EXPECT_EQ(play(5), "31231");
}

TEST_F(AnimatedSpriteComponentTest, StatesPlayOnceOrBackwardsAndStayAtTheirEnd) {
  sprite->setFrameSkip(0);
  sprite->switchToNewState(sprite->createSequenceArray("Fish"), {sprite.get(), &Sprite::playOnce});
  EXPECT_EQ(sprite->shown(), 1);
  EXPECT_EQ(play(4), "2333");
  EXPECT_TRUE(sprite->isOnLastFrame());
  sprite->setStateFunc({sprite.get(), &Sprite::playBack});
  EXPECT_EQ(play(4), "2111");
  sprite->freezeAnim();
  EXPECT_EQ(play(2), "11");
  sprite->unfreezeAnim();
  EXPECT_EQ(play(3), "231");
}

TEST_F(AnimatedSpriteComponentTest, AnEmptySequenceKeepsThePictureAndTheNextOneStartsInside) {
  sprite->setFrameSkip(0);
  sprite->switchToNewState({}, {sprite.get(), &Sprite::playOnce});
  EXPECT_EQ(play(5), "11111");
  EXPECT_EQ(sprite->getCurAnimFrame(), 0);
}

TEST_F(AnimatedSpriteComponentTest, DisabledItStandsStill) {
  sprite->disableMe();
  EXPECT_EQ(play(9), "111111111");
  EXPECT_EQ(sprite->moves, 0);
}

TEST_F(AnimatedSpriteComponentTest, ABrokenStateIsReportedAndTheAnimationGoesOn) {
  std::vector<std::string> reports;
  QMLogger::setSendErrorReportCallback({sprite.get(), [&](const QMError& error, const stage::Value& extra) {
                                          reports.push_back(error.message + " " +
                                                            extra.get("sequenceName").toText());
                                        }});
  sprite->setStateFunc({sprite.get(), [] { throw std::runtime_error("stumbled"); }});
  EXPECT_EQ(play(5), "11111");
  EXPECT_THAT(reports, testing::ElementsAre("stumbled Fish"));
  EXPECT_EQ(sprite->moves, 5);
}

TEST_F(AnimatedSpriteComponentTest, ATrophyShowsItsAwardAndStands) {
  for (const auto& [award, colourOfAward] :
       std::vector<std::pair<int, int>>{{0, 1}, {2, 3}, {3, 0}, {-1, 0}}) {
    const auto trophy = stage::make<TrophySpriteComponent>();
    trophy->setupTrophySpriteComponent(ripper, award, {}, "Fish");
    trophy->enableMe();
    for (int i = 0; i < 12; ++i) trophy->animateMe();
    EXPECT_EQ(colour(dynamic_cast<stage::Bitmap*>(trophy->childAt(0))->buffer()), colourOfAward) << award;
  }
}

TEST_F(AnimatedSpriteComponentTest, AStillSpriteStandsAtItsOffsetAndLetsClicksThrough) {
  ripper->ripSprite(art("Middle", 1, "", "-20 -10 40 20"), "Middle");
  const auto still = stage::make<StaticSpriteComponent>();
  still->setupStaticSpriteComponent(ripper, "Middle", stage::Point{100, 50});
  EXPECT_EQ(still->bounds(*still), (stage::Rectangle{-20, -10, 40, 20}));
  EXPECT_EQ(still->x(), 100);
  EXPECT_FALSE(still->takesInput());
  still->setupFrameName("Missing");
  EXPECT_EQ(still->skinWidth(), 40);
  still->clearComponentData();
  still->clearComponentData();
  EXPECT_EQ(still->skinWidth(), 0);
}

}  // namespace
}  // namespace common
