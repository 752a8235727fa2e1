#include "stage/display/Bitmap.h"
#include "stage/display/Frames.h"
#include "stage/display/PointerTarget.h"
#include "stage/display/Snapshot.h"
#include "stage/display/Stage.h"
#include "stage/drawing/VisibleChanges.h"

namespace stage {
namespace {

class DisplayTreeTest : public testing::Test {
 protected:
  ~DisplayTreeTest() override {
    stage = nullptr;
    Graveyard::empty();
  }

  static Ref<Bitmap> bitmap(double width, double height, std::uint32_t colour = 0xFFFF0000) {
    return make<Bitmap>(make<PixelBuffer>(width, height, true, colour));
  }
  static Ref<Container> box(double x, double y, double width, double height) {
    auto made = make<Container>();
    made->graphics().fillRectangle({0, 0, width, height}, 0x00FF00);
    made->setPlace(x, y);
    return made;
  }

  Frames frames;
  Ref<Stage> stage = make<Stage>(100, 100);
};

TEST_F(DisplayTreeTest, AddedToStageComesInsideTheAddParentsFirst) {
  auto outer = make<Container>();
  auto inner = make<Container>();
  auto late = make<Container>();
  outer->addChild(inner);
  std::string order;
  outer->addEventListener(Event::ADDED_TO_STAGE, outer.get(), [&] {
    order += "o";
    outer->addChild(late);
  });
  inner->addEventListener(Event::ADDED_TO_STAGE, inner.get(), [&] { order += "i"; });
  late->addEventListener(Event::ADDED_TO_STAGE, late.get(), [&] { order += "l"; });
  stage->addChild(outer);
  EXPECT_EQ(order, "oli");
  stage->removeChild(outer);
  EXPECT_EQ(inner->stage(), nullptr);
  stage->addChild(outer);
  EXPECT_EQ(order, "olioil") << "an add to the stage is told to all that stand there already";
}

TEST_F(DisplayTreeTest, WhatOutlivesTheStageStandsOnNone) {
  const auto outer = make<Container>();
  const auto inner = make<Container>();
  outer->addChild(inner);
  stage->addChild(outer);
  stage = nullptr;
  Graveyard::empty();
  EXPECT_EQ(outer->parent(), nullptr);
  EXPECT_EQ(inner->stage(), nullptr);
}

TEST_F(DisplayTreeTest, SizesFollowWhatIsDrawn) {
  auto holder = make<Container>();
  auto picture = bitmap(10, 20);
  picture->setPlace(5, -5);
  holder->addChild(picture);
  EXPECT_EQ(holder->bounds(*holder), (Rectangle{5, -5, 10, 20}));
  picture->setRotation(90);
  EXPECT_NEAR(holder->width(), 20, 1e-9);
  EXPECT_NEAR(holder->localBounds().x, -15, 1e-9);
  picture->setRotation(0);
  holder->setWidth(0);
  EXPECT_EQ(holder->width(), 0);
  holder->setWidth(30);
  EXPECT_EQ(holder->scaleX(), 3);
  picture->setVisible(false);
  EXPECT_EQ(holder->width(), 30);
  picture->setBuffer(nullptr);
  EXPECT_EQ(holder->width(), 0);
}

TEST_F(DisplayTreeTest, ATurnedParentMeasuresItsChildrenExactly) {
  auto holder = make<Container>();
  auto turned = box(0, 0, 10, 10);
  turned->setRotation(45);
  holder->addChild(turned);
  holder->setRotation(-45);
  EXPECT_NEAR(holder->width(), 10, 1e-9);
}

TEST_F(DisplayTreeTest, WhatStandsAboveBothDoesNotChangeASizeOrAMask) {
  auto popup = make<Container>();
  auto panel = make<Container>();
  auto picture = box(10, 10, 20, 20);
  auto hole = box(10, 10, 5, 5);
  stage->addChild(popup);
  popup->addChild(panel);
  panel->addChild(picture);
  panel->addChild(hole);
  picture->setMask(hole);
  popup->setScale(0);
  panel->setScale(2);
  EXPECT_EQ(picture->bounds(*popup), (Rectangle{20, 20, 40, 40}));
  auto shot = make<PixelBuffer>(50, 50);
  drawInto(*shot, *panel);
  EXPECT_EQ(shot->pixel(12, 12), 0xFF00FF00);
  EXPECT_EQ(shot->pixel(17, 17), 0u);
}

TEST_F(DisplayTreeTest, AddingMovesFromTheOldParentAndKeepsTheOrder) {
  auto a = make<Container>();
  auto b = make<Container>();
  auto c = make<Container>();
  for (auto* each : {a.get(), b.get(), c.get()}) stage->addChild(each);
  stage->placeAbove(a, b);
  EXPECT_EQ(stage->childAt(1), a.get());
  stage->addChild(b);
  EXPECT_EQ(stage->childIndex(b), 2);
  EXPECT_EQ(stage->childCount(), 3);
  a->addChild(c);
  EXPECT_EQ(stage->childCount(), 2);
  EXPECT_TRUE(stage->contains(c));
  EXPECT_THROW(c->addChild(a), std::invalid_argument);
  stage->removeChild(c);
  EXPECT_EQ(c->parent(), a.get());
}

TEST_F(DisplayTreeTest, MasksCutPicturesAndInputAndMove) {
  auto picture = box(0, 0, 40, 40);
  auto hole = box(10, 10, 10, 10);
  stage->addChild(picture);
  stage->addChild(hole);
  picture->setMask(hole);
  auto shot = make<PixelBuffer>(50, 50);
  drawInto(*shot, *stage);
  EXPECT_EQ(shot->pixel(15, 15), 0xFF00FF00);
  EXPECT_EQ(shot->pixel(5, 5), 0u);
  EXPECT_EQ(PointerTarget::at(*stage, {15, 15}), picture.get());
  EXPECT_EQ(PointerTarget::at(*stage, {5, 5}), nullptr);
  hole->setPlace(0, 0);
  EXPECT_EQ(PointerTarget::at(*stage, {5, 5}), picture.get());
  picture->setMask(nullptr);
  EXPECT_EQ(PointerTarget::at(*stage, {5, 5}), hole.get());
}

TEST_F(DisplayTreeTest, AMaskIsDrawnAgainWhenItCutsNothingMore) {
  const auto hole = box(0, 0, 10, 10);
  stage->addChild(hole);
  std::uint64_t seen = 0;
  const auto hasChanged = [&] { return std::exchange(seen, visibleChanges) < visibleChanges; };
  auto cut = make<Container>();
  cut->setMask(hole);
  hasChanged();
  cut->setMask(nullptr);
  EXPECT_TRUE(hasChanged());
  cut->setMask(hole);
  hasChanged();
  cut = nullptr;
  Graveyard::empty();
  EXPECT_TRUE(hasChanged());
}

TEST_F(DisplayTreeTest, WhatTakesNoInputLetsItThrough) {
  auto cover = box(0, 0, 100, 100);
  auto backing = box(20, 20, 50, 50);
  auto button = box(5, 5, 10, 10);
  backing->addChild(button);
  stage->addChild(cover);
  stage->addChild(backing);
  backing->setTakesInput(false);
  EXPECT_EQ(PointerTarget::at(*stage, {26, 26}), button.get());
  EXPECT_EQ(PointerTarget::at(*stage, {60, 60}), cover.get());

  auto game = make<Container>();
  auto piece = bitmap(30, 30, 0);
  game->addChild(piece);
  stage->addChild(game);
  EXPECT_EQ(PointerTarget::at(*stage, {1, 1}), game.get())
      << "a transparent bitmap counts with its rectangle";
  backing->setTakesInput(true);
  backing->setChildrenTakeInput(false);
  game->setVisible(false);
  EXPECT_EQ(PointerTarget::at(*stage, {26, 26}), backing.get());
  backing->setOpacity(0);
  EXPECT_EQ(PointerTarget::at(*stage, {26, 26}), backing.get());
}

TEST_F(DisplayTreeTest, WhatHasNoExtentIsNotHit) {
  auto popup = make<Container>();
  popup->graphics().fillRectangle({-50, -50, 100, 100}, 0);
  popup->setPlace(40, 40);
  stage->addChild(popup);
  popup->setScaleX(0);
  EXPECT_EQ(PointerTarget::at(*stage, {5, 5}), nullptr);
  EXPECT_FALSE(popup->shapeContains({5, 5}));

  auto menu = make<Container>();
  auto button = box(50, 50, 10, 10);
  menu->graphics().fillRectangle({}, 0);
  menu->addChild(box(0, 0, 10, 10));
  menu->addChild(button);
  stage->addChild(menu);
  EXPECT_EQ(PointerTarget::at(*stage, {30, 30}), nullptr);
  EXPECT_EQ(PointerTarget::at(*stage, {55, 55}), button.get());
  EXPECT_FALSE(make<Container>()->overlaps(*menu));
}

TEST_F(DisplayTreeTest, EnterFrameReachesObjectsOffTheStage) {
  auto lone = make<Container>();
  int frames_ = 0;
  lone->addEventListener(Event::ENTER_FRAME, lone.get(), [&] { ++frames_; });
  frames.step();
  lone->endBonds();
  frames.step();
  EXPECT_EQ(frames_, 1);
}

}  // namespace
}  // namespace stage
