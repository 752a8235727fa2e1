#include "common/SpriteTest.h"

namespace common {
namespace {

class SpriteRipperTest : public SpriteTest {
 protected:
  std::vector<std::string> names() const {
    std::vector<std::string> names;
    for (const FrameObject& frame : ripper->cloneFrameLabels(1)) names.push_back(frame.frameName);
    return names;
  }
};

using testing::ElementsAre;

TEST_F(SpriteRipperTest, FramesAreNamedAfterTitleNumberAndLabel) {
  ripper->ripSprite(art("Still"), "Logo");
  ripper->ripMovieClip(art("Fish", 3), "Fish");
  EXPECT_THAT(names(), ElementsAre("Logo", "Fish1", "Fish2", "Fish3"));
  EXPECT_EQ(ripper->getAnimArBySequenceName("Fish").size(), 3u);
  EXPECT_FALSE(ripper->doesAnimSequenceExist("Logo"));

  ripper->destroySpriteRipper();
  ripper->ripButton(art("Btn", 5, "default_fra@1 rollOver_fra@3 mouseDown_fra@4"), "Ok");
  EXPECT_THAT(names(), ElementsAre("Ok_default_fra1", "Ok_default_fra2", "Ok_rollOver_fra1",
                                   "Ok_mouseDown_fra1", "Ok_mouseDown_fra2"));

  ripper->destroySpriteRipper();
  const auto late = art("Late", 3, "a@2 b@3 c@3");
  ripper->ripButton(late, "T");
  EXPECT_THAT(names(), ElementsAre("T_a1", "T_a1", "T_c1"));
  EXPECT_EQ(ripper->retrieveFrameIndex("T_a1"), 0);

  ripper->destroySpriteRipper();
  ripper->ripAvatarMainItem(late->makeClip(), "T");
  EXPECT_THAT(names(), ElementsAre("T_a1", "T_b1", "T_c1"));
  EXPECT_EQ(colour(ripper->getFrameBitmapDataByIndex(0)), 2);
}

TEST_F(SpriteRipperTest, AKnownNameIsRippedAgainOnlyWhenAllowed) {
  const auto fish = art("Fish", 2);
  ripper->ripMovieClip(fish, "Fish");
  ripper->ripMovieClip(fish, "Fish", 1, 1, false);
  EXPECT_EQ(ripper->frameLabelsLength(), 2);
  ripper->ripMovieClip(fish, "Fish");
  EXPECT_EQ(ripper->frameLabelsLength(), 4);
  EXPECT_EQ(ripper->retrieveFrameIndex("Fish2"), 1);
}

TEST_F(SpriteRipperTest, PicturesAreWholePixelsWithTheirPlaceAtTheOrigin) {
  ripper->ripSprite(art("Cut", 1, "", "-10.7 4.9 20.9 9"), "Cut");
  ripper->ripSprite(art("Cut", 1, "", "-10.7 4.9 20.9 9"), "Wide", 2, 1);
  const auto cut = ripper->getFrameObjectByLabel("Cut");
  ASSERT_TRUE(cut);
  EXPECT_EQ(stage::Point(cut->xOffset, cut->yOffset), stage::Point(-10, 4));
  EXPECT_EQ(ripper->getFrameBitmapDataByIndex(0)->width(), 20);
  EXPECT_EQ(ripper->getFrameBitmapDataByIndex(1)->width(), 41);
  EXPECT_EQ(ripper->getFrameBitmapDataByIndex(1)->height(), 9);
  EXPECT_EQ(colour(ripper->getFrameBitmapDataByIndex(1)), 1);

  const auto half = ripper->clone(0.5);
  EXPECT_EQ(half->getFrameObjectByLabel("Cut")->xOffset, -5);
  EXPECT_EQ(half->getFrameBitmapDataByIndex(0)->width(), 10);
  EXPECT_EQ(colour(half->getFrameBitmapDataByIndex(0)), 1);
}

TEST_F(SpriteRipperTest, ADrawnObjectIsRippedAsItStands) {
  const auto drawn = stage::make<stage::Container>();
  drawn->graphics().fillRectangle({-5, 0, 30, 12}, 0x000007);
  ripper->ripInitMovieClip(drawn, "Drawn");
  drawn->graphics().clear();
  EXPECT_EQ(ripper->getFrameObjectByLabel("Drawn1")->xOffset, -5);
  EXPECT_EQ(colour(ripper->getFrameBitmapDataByIndex(0)), 7);

  ripper->ripInitMovieClip(stage::make<stage::Container>(), "Empty");
  EXPECT_EQ(ripper->getFrameBitmapDataByIndex(1)->width(), 1);
}

TEST_F(SpriteRipperTest, EqualRipsShareTheirPictures) {
  const auto fish = art("Fish", 2);
  const auto other = stage::make<SpriteRipper>();
  ripper->ripMovieClip(fish, "Fish");
  other->ripMovieClip(fish, "Herring");
  other->ripMovieClip(fish, "Whale", 3, 3);
  EXPECT_EQ(ripper->getFrameBitmapDataByIndex(0), other->getFrameBitmapDataByIndex(0));
  EXPECT_NE(ripper->getFrameBitmapDataByIndex(1), other->getFrameBitmapDataByIndex(0));
  EXPECT_EQ(other->getFrameBitmapDataByIndex(2)->width(), 120);
}

TEST_F(SpriteRipperTest, PicturesCanBeDrawnBeforeTheyAreWanted) {
  ripper->ripMovieClip(art("Fish", 3), "Fish");
  ripper->getFrameBitmapDataByIndex(1);
  EXPECT_FALSE(ripper->drawAhead("Whale"));
  EXPECT_FALSE(ripper->drawAhead("Fish2"));
  EXPECT_TRUE(ripper->drawAhead("Fish"));
  EXPECT_TRUE(ripper->drawAhead());
  EXPECT_FALSE(ripper->drawAhead());
  EXPECT_EQ(colour(ripper->getFrameBitmapDataByIndex(2)), 3);
}

TEST_F(SpriteRipperTest, WhatIsMissingGivesNothing) {
  ripper->ripButton(nullptr, "None");
  ripper->ripButton(art("Plain", 3), "NoLabels");
  ripper->ripInitMovieClip(nullptr, "None");
  EXPECT_EQ(ripper->frameLabelsLength(), 0);
  EXPECT_FALSE(ripper->getFrameObjectByLabel("None"));
  EXPECT_TRUE(ripper->getAnimArBySequenceName("None").empty());
  EXPECT_EQ(ripper->getFrameBitmapDataByIndex(0), nullptr);
}

}  // namespace
}  // namespace common
