#include "stage/input/Pointer.h"

#include "stage/input/InputTest.h"
#include "stage/input/PointerEvent.h"

namespace stage {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

class PointerTest : public InputTest {
 protected:
  Ref<Container> left = box(&stage, "left", {0, 0, 100, 100});
  Ref<Container> right = box(&stage, "right", {100, 0, 100, 100});
  Ref<Container> inner = box(right, "inner", {50, 50, 50, 50});
};

TEST_F(PointerTest, EventsGoToWhatLiesUnderThePointerAndUpToTheStage) {
  stage.setName("stage");
  note(&stage, {PointerEvent::PRESS, PointerEvent::RELEASE, PointerEvent::MOVE, PointerEvent::CLICK});
  pointer.move({160, 60});
  pointer.press();
  pointer.move({170, 70});
  pointer.release();
  EXPECT_THAT(read(), ElementsAre("pointerMove inner", "pointerPress inner", "pointerMove inner",
                                  "pointerRelease inner", "click inner"));
  pointer.move({600, 600});
  pointer.press();
  EXPECT_THAT(read(), ElementsAre("pointerMove stage", "pointerPress stage"));
}

TEST_F(PointerTest, AClickNeedsPressAndReleaseOnTheSameTarget) {
  note(&stage, {PointerEvent::CLICK});
  pointer.move({10, 10});
  pointer.press();
  pointer.move({160, 60});
  pointer.move({90, 90});
  pointer.release();
  EXPECT_THAT(read(), ElementsAre("click left"));
  pointer.press();
  pointer.move({110, 10});
  pointer.release();
  EXPECT_THAT(read(), IsEmpty());
}

TEST_F(PointerTest, WhatAReleaseHandlerRemovesOrDropsGetsNoClick) {
  note(&stage, {PointerEvent::CLICK});
  right->addEventListener(PointerEvent::RELEASE, &stage, [&] {
    right->removeChild(inner);
    inner = nullptr;
  });
  pointer.move({160, 60});
  pointer.press();
  pointer.release();
  EXPECT_THAT(read(), IsEmpty());
  runtime.turn();
  pointer.move({170, 70});
  EXPECT_EQ(pointer.target(), right);
}

TEST_F(PointerTest, OverAndOutComeForEachPartEnterAndLeaveOnceForTheWhole) {
  note(right, {PointerEvent::OVER, PointerEvent::OUT, PointerEvent::ENTER, PointerEvent::LEAVE});
  pointer.move({110, 10});
  pointer.move({160, 60});
  pointer.move({10, 10});
  EXPECT_THAT(read(), ElementsAre("pointerOver right", "pointerEnter right", "pointerOut right",
                                  "pointerOver inner", "pointerOut inner", "pointerLeave right"));
}

TEST_F(PointerTest, PositionIsGivenInTheAxesOfTheListener) {
  right->setScale(2);
  std::vector<Point> places;
  const auto take = [&](Event& event) { places.push_back(dynamic_cast<PointerEvent&>(event).point()); };
  inner->addEventListener(PointerEvent::PRESS, &stage, take);
  right->addEventListener(PointerEvent::PRESS, &stage, take);
  pointer.move({220, 130});
  pointer.press();
  EXPECT_THAT(places, ElementsAre(Point{10, 15}, Point{60, 65}));
  EXPECT_EQ(pointer.positionIn(*inner), (Point{10, 15}));
}

TEST_F(PointerTest, AHeldPointerIsCapturedAndLeavesTheStageOnlyAtItsRelease) {
  stage.setName("stage");
  note(&stage, {PointerEvent::MOVE, PointerEvent::RELEASE, PointerEvent::CLICK, PointerEvent::LEFT_STAGE});
  pointer.move({10, 10});
  pointer.press();
  pointer.leave();
  pointer.move({-50, 10});
  pointer.release();
  pointer.leave();
  EXPECT_THAT(read(), ElementsAre("pointerMove left", "pointerMove stage", "pointerRelease stage",
                                  "pointerLeftStage stage"));
  pointer.move({10, 10});
  pointer.leave();
  EXPECT_THAT(read(), ElementsAre("pointerMove left", "pointerLeftStage stage"));
}

TEST_F(PointerTest, ALostFocusReleasesWithoutAClick) {
  note(&stage, {PointerEvent::RELEASE, PointerEvent::CLICK});
  pointer.move({10, 10});
  pointer.press();
  pointer.cancel();
  pointer.release();
  EXPECT_THAT(read(), ElementsAre("pointerRelease left"));
}

TEST_F(PointerTest, CursorIsAHandOverMarkedObjectsAndAllBelowThem) {
  Cursor& cursor = Cursor::instance();
  right->setHandCursor(true);
  pointer.move({160, 60});
  EXPECT_EQ(cursor.wanted(), Cursor::Shape::HAND);
  cursor.set(Cursor::BEAM);
  EXPECT_EQ(cursor.wanted(), Cursor::Shape::BEAM);
  cursor.hide();
  EXPECT_EQ(cursor.wanted(), Cursor::Shape::NONE);
  cursor.show();
  cursor.set(Cursor::AUTO);
  stage.removeChild(right);
  EXPECT_EQ(cursor.wanted(), Cursor::Shape::ARROW);
}

}  // namespace
}  // namespace stage
