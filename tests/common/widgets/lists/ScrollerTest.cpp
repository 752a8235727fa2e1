#include "common/RunningApp.h"
#include "common/widgets/lists/ScrollManager.h"
#include "stage/input/PointerEvent.h"

namespace common {
namespace {

// A tile on a screen, in a row that goes 1000 to the left and snaps at 0, 400 and 800.
class ScrollerTest : public RunningApp {
 protected:
  ScrollerTest() {
    runtime.stage().addChild(screen);
    screen->graphics().fillRectangle({0, 0, 1024, 768}, 0);
    screen->addChild(tile);
    tile->graphics().fillRectangle({0, 0, 100, 100}, 0);
    tile->setPlace(START, 200);
    scroller->addComponent(tile);
    scroller->setContentWidth(1000);
    scroller->enableSnapping({0, 400, 800});
    manager->addScroller(scroller);
    manager->enable();
  }

  double scrolled() const { return tile->x() - START; }
  void press(stage::Point point) {
    finger.move(point);
    finger.press();
  }
  // Within 100 ms, without letting go.
  void pull(double way) {
    press({512, 250});
    for (int step = 1; step <= 5; ++step) {
      finger.move({512 + way * step / 5, 250});
      runtime.pass(20);
    }
  }
  void drag(double way) {
    pull(way);
    finger.release();
    runtime.pass(400);
  }
  // To that place, where the row rests.
  void stand(double place) {
    const double way = place - scrolled();
    pull(way);
    runtime.pass(400);
    finger.release();
    runtime.pass(400);
    EXPECT_NEAR(scrolled(), place, 0.01);
  }

  static constexpr double START = 500;
  stage::Ref<QMComponent> screen = stage::make<QMComponent>();
  stage::Ref<QMComponent> tile = stage::make<QMComponent>();
  stage::Ref<FixedPositionScroller> scroller = stage::make<FixedPositionScroller>(
      FixedPositionScroller::Direction::HORIZONTAL_SCROLLING, stage::Rectangle{0, 100, 1024, 300});
  stage::Ref<ScrollManager> manager = stage::make<ScrollManager>(screen);
  stage::Pointer& finger = runtime.input().pointer;
};

TEST_F(ScrollerTest, AFlingGoesOnToTheNextPointOnItsSide) {
  struct Case {
    double from;
    double way;
    double end;
  };
  const Case cases[] = {{0, -50, -400}, {-400, -20, -800},  {-520, 30, -400},   {-400, 20, 0},
                        {0, 60, 0},     {-900, -20, -1000}, {-950, -200, -1000}};
  for (const Case& each : cases) {
    SCOPED_TRACE(std::to_string(each.from) + " by " + std::to_string(each.way));
    stand(each.from);
    drag(each.way);
    EXPECT_NEAR(scrolled(), each.end, 0.01);
  }
}

TEST_F(ScrollerTest, ADragLocksWhatItMovesUntilItsTapIsOver) {
  std::vector<bool> locked;
  tile->addEventListener(stage::PointerEvent::CLICK,
                         {tile.get(), [&](stage::Event&) { locked.push_back(tile->locked()); }});
  for (const double way : {5.0, 6.0}) {
    press({550, 250});
    finger.move({550 - way, 250});
    runtime.pass(50);
    finger.release();
  }
  EXPECT_THAT(locked, testing::ElementsAre(false, true));
  runtime.pass(20);
  EXPECT_FALSE(tile->locked());
}

TEST_F(ScrollerTest, APressHoldsAGlideAndOneBesideItDoesNot) {
  for (const auto& [y, isHeld] : {std::pair(250, true), std::pair(600, false)}) {
    stand(0);
    pull(-50);
    finger.release();
    runtime.pass(100);
    press({20, double(y)});
    const double place = scrolled();
    runtime.pass(400);
    finger.release();
    EXPECT_EQ(scrolled() == place, isHeld);
    runtime.pass(400);
  }
}

TEST_F(ScrollerTest, ADragThatIsCutOffEnds) {
  pull(80);
  EXPECT_TRUE(tile->locked());
  manager->disable();
  EXPECT_FALSE(tile->locked());
  finger.move({700, 250});
  runtime.pass(400);
  EXPECT_NEAR(scrolled(), 0, 0.01) << "it has come back from beyond its start";
  finger.release();
  manager->enable();
  drag(-50);
  EXPECT_NEAR(scrolled(), -400, 0.01);
}

}  // namespace
}  // namespace common
