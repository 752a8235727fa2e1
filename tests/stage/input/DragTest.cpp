#include "stage/input/Drag.h"

#include "stage/input/InputTest.h"
#include "stage/input/PointerEvent.h"

namespace stage {
namespace {

class DragTest : public InputTest {
 protected:
  Point place() const { return {thumb->x(), thumb->y()}; }

  Ref<Container> track = box(&stage, "track", {100, 100, 300, 300});
  Ref<Container> thumb = box(track, "thumb", {10, 20, 40, 40});
  Drag& drag = Drag::instance();
};

TEST_F(DragTest, FollowsFromTheGrabbedPointBeforeAnyListenerHearsOfTheMove) {
  track->setScale(2);
  pointer.move({130, 150});
  drag.start(thumb);
  Point seen;
  stage.addEventListener(PointerEvent::MOVE, &stage, [&] { seen = place(); });
  pointer.move({230, 110});
  EXPECT_EQ(seen, (Point{60, 0}));
  drag.stop();
  pointer.move({0, 0});
  EXPECT_EQ(place(), (Point{60, 0}));
}

TEST_F(DragTest, StaysInItsRectangleAlsoWhenThatHasNoWidth) {
  pointer.move({115, 125});
  drag.start(thumb, Rectangle{10, 0, 0, 200});
  pointer.move({300, 175});
  EXPECT_EQ(place(), (Point{10, 70}));
  pointer.move({300, 900});
  EXPECT_EQ(place(), (Point{10, 200}));
}

TEST_F(DragTest, EndsWithItsObject) {
  pointer.move({115, 125});
  drag.start(thumb);
  track->removeChild(thumb);
  thumb = nullptr;
  runtime.turn();
  pointer.move({150, 150});
  EXPECT_EQ(drag.object(), nullptr);
}

}  // namespace
}  // namespace stage
