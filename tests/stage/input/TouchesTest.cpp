#include "stage/input/Touches.h"

#include "stage/input/InputTest.h"
#include "stage/input/PointerEvent.h"
#include "stage/input/TouchEvent.h"

namespace stage {
namespace {

using testing::ElementsAre;

class TouchesTest : public InputTest {
 protected:
  void SetUp() override {
    note(&stage, {TouchEvent::BEGIN, TouchEvent::MOVE, TouchEvent::END, TouchEvent::TAP});
    note(&stage, {PointerEvent::PRESS, PointerEvent::MOVE, PointerEvent::RELEASE, PointerEvent::CLICK});
  }

  Ref<Container> left = box(&stage, "left", {0, 0, 100, 100});
  Ref<Container> right = box(&stage, "right", {100, 0, 100, 100});
};

TEST_F(TouchesTest, OnlyTheFirstFingerIsThePointerToo) {
  touches.begin(1, {10, 10});
  touches.begin(2, {110, 10});
  EXPECT_THAT(read(), ElementsAre("touchBegin left", "pointerPress left", "touchBegin right"));
  touches.end(2);
  touches.end(1);
  EXPECT_THAT(read(), ElementsAre("touchEnd right", "touchTap right", "touchEnd left", "pointerRelease left",
                                  "touchTap left", "click left"));
  EXPECT_EQ(pointer.target(), nullptr);
}

TEST_F(TouchesTest, OnlyASlidingFingerComesOverAndOut) {
  touches.setMakePointer(false);
  note(&stage, {TouchEvent::OVER, TouchEvent::OUT});
  touches.begin(1, {10, 10});
  touches.end(1);
  EXPECT_THAT(read(), ElementsAre("touchBegin left", "touchEnd left", "touchTap left"));
  touches.begin(1, {10, 10});
  touches.move(1, {110, 10});
  touches.end(1);
  EXPECT_THAT(read(), ElementsAre("touchBegin left", "touchOut left", "touchOver right", "touchMove right",
                                  "touchEnd right", "touchOut right"));
}

TEST_F(TouchesTest, SwitchedOffInTheMiddleTheFingerMovesNoPointerButReleasesIt) {
  touches.begin(1, {10, 10});
  touches.setMakePointer(false);
  read();
  touches.move(1, {20, 20});
  touches.end(1);
  EXPECT_THAT(read(), ElementsAre("touchMove left", "touchEnd left", "pointerRelease left", "touchTap left"));
  touches.begin(1, {10, 10});
  EXPECT_THAT(read(), ElementsAre("touchBegin left"));
}

TEST_F(TouchesTest, ALostFingerEndsWithoutATap) {
  touches.begin(1, {10, 10});
  read();
  touches.cancelAll();
  touches.end(1);
  EXPECT_THAT(read(), ElementsAre("touchEnd left", "pointerRelease left"));
}

TEST_F(TouchesTest, TheMouseIsFingerZeroOnATablet) {
  pointer.setBehavesAsTablet(true);
  int id = -1;
  left->addEventListener(TouchEvent::BEGIN, &stage,
                         [&](Event& event) { id = dynamic_cast<TouchEvent&>(event).touchId(); });
  pointer.move({10, 10});
  EXPECT_THAT(read(), ElementsAre());
  pointer.press();
  pointer.move({20, 20});
  pointer.release();
  EXPECT_EQ(id, 0);
  EXPECT_THAT(read(),
              ElementsAre("touchBegin left", "pointerPress left", "touchMove left", "pointerMove left",
                          "touchEnd left", "pointerRelease left", "touchTap left", "click left"));
}

}  // namespace
}  // namespace stage
