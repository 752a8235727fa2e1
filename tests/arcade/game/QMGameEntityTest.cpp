#include "arcade/game/QMGameManager.h"
#include "arcade/game/QMPhysicsEntity.h"
#include "common/SpriteTest.h"

namespace arcade {
namespace {

using Mode = QMGameEntity::PlayBackMode;

class QMGameEntityTest : public common::SpriteTest {
 protected:
  QMGameEntityTest() { game->addLayer(layer); }
  ~QMGameEntityTest() override { game->dispose(); }

  stage::Ref<QMGameEntity> entity(int frames) {
    game->gameRipper()->rip(art("Clip" + std::to_string(frames), frames), "clip", "test");
    const auto entity = stage::make<QMGameEntity>("clip");
    layer->addChild(entity);
    return entity;
  }

  stage::Ref<QMGameManager> game = stage::make<QMGameManager>(stage::make<QMGameRipper>());
  stage::Ref<QMGameLayer> layer = stage::make<QMGameLayer>();
};

TEST_F(QMGameEntityTest, EveryModeGoesItsWay) {
  struct Run {
    Mode mode;
    const char* frames;
    bool ends;
  };
  const auto clip = entity(5);
  clip->setFrameSkip(1);
  clip->play();
  clip->update();
  for (const Run& run : {Run{Mode::FORWARD_LOOPING, "12312312", false},
                         {Mode::FORWARD, "12333333", true},
                         {Mode::BACKWARD_LOOPING, "32132132", false},
                         {Mode::BACKWARD, "32111111", true},
                         {Mode::YOYO_LOOP, "12321232", false},
                         {Mode::YOYO_SINGLE, "12321111", true}}) {
    clip->setPlayBackMode(run.mode);
    clip->play(1, 3);
    std::string frames;
    for (int i = 0; i < 8; ++i) {
      frames += std::to_string(clip->frame());
      clip->update();
    }
    EXPECT_EQ(frames, run.frames);
    EXPECT_EQ(clip->hasFinishedPlaying(), run.ends);
  }
}

TEST_F(QMGameEntityTest, APictureStandsForFourSteps) {
  const auto clip = entity(5);
  clip->play();
  std::string frames;
  for (int i = 0; i < 10; ++i) {
    clip->update();
    frames += std::to_string(clip->frame());
  }
  EXPECT_EQ(frames, "0000111122");
}

TEST_F(QMGameEntityTest, OnlyExactKeysShareTheirPictures) {
  QMGameRipper& ripper = *game->gameRipper();
  ripper.rip(art("Long", 12), "Crate_1.5", "test");
  ripper.rip(art("Short", 2), "Crate_1.51", "test");
  EXPECT_EQ(ripper.frames("Crate_1.5")->size(), 12u);
  EXPECT_EQ(ripper.frames("Crate_1.51")->size(), 2u);
}

TEST_F(QMGameEntityTest, WithoutArtTheRulesGoOn) {
  const auto ghost = stage::make<QMPhysicsEntity>("nothing");
  layer->addChild(ghost);
  ghost->play(0, 7);
  ghost->update();
  EXPECT_EQ(ghost->width(), 0);
  EXPECT_EQ(ghost->numFrames(), 1);
}

TEST_F(QMGameEntityTest, WhatIsMarkedLeavesWithItsBodyAtTheEndOfTheStep) {
  game->setup();
  const auto crate = stage::make<QMPhysicsEntity>("nothing");
  crate->body()->add(stage::Shape::box(20, 20));
  layer->addChild(crate);
  crate->setPlace(300, 200);
  EXPECT_EQ(game->space()->bodies().size(), 1u);
  crate->markForDeletion();
  EXPECT_TRUE(crate->isOnStage());
  game->onUpdateGameManager();
  EXPECT_FALSE(crate->isOnStage());
  EXPECT_TRUE(game->space()->bodies().empty());
  EXPECT_TRUE(game->scene().layers[0]->entries.empty());
  // A pool may bring it back.
  layer->addChild(crate);
  game->onUpdateGameManager();
  EXPECT_TRUE(crate->isOnStage());
  EXPECT_GT(crate->y(), 200);
}

}  // namespace
}  // namespace arcade
