#include "common/RunningApp.h"
#include "common/widgets/lists/ScrollManager.h"
#include "common/widgets/lists/VerticalListComponentTablet.h"
#include "common/widgets/menus/HorizontalGestureMenu.h"
#include "common/widgets/menus/VerticalGestureMenu.h"

namespace common {
namespace {

using stage::make;
using stage::Point;
using stage::Ref;

// One of everything that scrolls, below each other on a screen.
class WheelTest : public RunningApp {
 protected:
  struct Screen : QMComponent {
    using QMComponent::addComponent;
  };
  struct Scrolled {
    const char* name;
    // Its first item, and where that stands at rest, after two notches and at the end.
    Ref<QMComponent> item;
    Point start;
    Point afterTwo;
    Point end;
  };

  WheelTest() {
    runtime.stage().addChild(screen);
    screen->graphics().fillRectangle({0, 0, 400, 768}, 0);
    const auto list = make<VerticalListComponentTablet>();
    list->setupScrollPaneComponent(400, 102);
    for (int i = 0; i < 10; ++i) list->addToMe(makeItem());
    add("list", list, list->components()[0], {0, -160}, {0, -800});
    const auto column = make<VerticalGestureMenu>(400, 140, 10);
    for (int i = 0; i < 8; ++i) column->addItem(makeRow());
    add("rows in a column", column, dynamic_cast<GestureMenu&>(*column->items()[0]).firstItem(), {0, -200},
        {0, -650});
    const auto row = makeRow();
    add("row", row, row->firstItem(), {-200, 0}, {-590, 0});

    const auto book = makeItem();
    const auto shelf = make<FixedPositionScroller>(FixedPositionScroller::Direction::HORIZONTAL_SCROLLING,
                                                   stage::Rectangle{0, 450, 400, 100});
    shelf->addComponent(book);
    shelf->setContentWidth(1000);
    shelf->enableSnapping({0, 400.1, 800.3});
    shelfManager->addScroller(shelf);
    add("shelf", book, book, {-800.3, 0}, {-1000, 0});
    screen->enableMe();
    shelfManager->enable();
  }

  static Ref<QMComponent> makeItem() {
    const auto item = make<QMComponent>();
    item->graphics().fillRectangle({0, 0, 90, 90}, 0);
    return item;
  }
  static Ref<HorizontalGestureMenu> makeRow() {
    const auto row = make<HorizontalGestureMenu>(400, 90, 10);
    for (int i = 0; i < 10; ++i) row->addItem(makeItem());
    return row;
  }
  void add(const char* name, QMComponent* component, QMComponent* item, Point afterTwo, Point end) {
    component->setY(150 * all.size());
    screen->addComponent(component);
    all.push_back({name, item, item->toStage({}), afterTwo, end});
  }
  void turn(const Scrolled& scrolled, int notches) {
    pointer.move({50, scrolled.start.y + 50});
    for (int i = 0; i < std::abs(notches); ++i) {
      pointer.turnWheel(notches < 0 ? -1 : 1);
      runtime.pass(50);
    }
    runtime.pass(1100);
  }
  static void expectMoved(const Scrolled& scrolled, Point way) {
    const Point now = scrolled.item->toStage({});
    EXPECT_NEAR(now.x - scrolled.start.x, way.x, 0.01) << scrolled.name;
    EXPECT_NEAR(now.y - scrolled.start.y, way.y, 0.01) << scrolled.name;
  }

  Ref<Screen> screen = make<Screen>();
  Ref<ScrollManager> shelfManager = make<ScrollManager>(screen);
  std::vector<Scrolled> all;
  stage::Pointer& pointer = runtime.input().pointer;
};

TEST_F(WheelTest, MovesWhatLiesUnderThePointerWithinItsBounds) {
  for (const Scrolled& each : all) {
    turn(each, -2);
    expectMoved(each, each.afterTwo);
    EXPECT_FALSE(pointer.target()) << "what has moved away is not hovered";
    turn(each, 2);
    expectMoved(each, {});
    turn(each, -20);
    expectMoved(each, each.end);
    turn(each, 20);
    expectMoved(each, {});
  }
}

TEST_F(WheelTest, MovesNothingThatIsHeldCoveredOrDisabled) {
  const auto expectNothingMoves = [this](const char* why) {
    SCOPED_TRACE(why);
    for (const Scrolled& each : all) {
      turn(each, -2);
      expectMoved(each, {});
    }
  };
  pointer.move({500, 50});
  pointer.press();
  expectNothingMoves("held");
  pointer.release();

  const auto cover = make<stage::Container>();
  cover->graphics().fillRectangle({0, 0, 400, 768}, 0, 0);
  runtime.stage().addChild(cover);
  expectNothingMoves("covered");
  runtime.stage().removeChild(cover);

  screen->disableMe();
  shelfManager->disable();
  expectNothingMoves("disabled");
}

}  // namespace
}  // namespace common
