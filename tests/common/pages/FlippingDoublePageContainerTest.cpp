/*
 * The tests turn the pages of an open book by pressing, dragging and tapping its two lower
 * corners, then compare the pair of page indices that lie open. A turn needs time to run out, so
 * the helpers let the clock run after each gesture before the spread is read. Other tests break in
 * on a turn with a second tap, with the app being deactivated or with the data being cleared.
 */
#include "common/pages/FlippingDoublePageContainer.h"

#include "common/RunningApp.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "stage/device/Application.h"

namespace common {
namespace {

using stage::make;
using stage::Ref;

using Spread = std::pair<int, int>;

constexpr double FRAME = stage::Loop::STEP;

// A book of five pages of 300 x 300 at the stage's corner.
class FlippingDoublePageContainerTest : public RunningApp {
 protected:
  FlippingDoublePageContainerTest() {
    // The corners get a filled square of 40 so that the pointer has something to hit.
    for (const auto& corner : {left, right}) corner->graphics().fillRectangle({0, 0, 40, 40}, 0);
    runtime.stage().addChild(book);
    book->addEventListener(FlippingDoublePageContainer::PAGE_CORNER_CLICK, book.get(), [this] { ++clicks; });
    book->setupComponent(300, left, right);
    for (int i = 0; i < 5; ++i) {
      const auto page = make<EmptyBox>(300, 300);
      page->graphics().fillRectangle({0, 0, 300, 300}, 0);
      book->addPage(page);
    }
  }

  // Left and right page index, with -1 where no page lies.
  Spread spread() const { return {book->lpi(), book->rpi()}; }
  void press(stage::Point at) {
    runtime.input().pointer.move(at);
    runtime.input().pointer.press();
  }
  // Held long enough for the page to go where it is let go.
  void drag(stage::Point from, stage::Point to) {
    press(from);
    runtime.pass(200);
    runtime.input().pointer.move(to);
    runtime.pass(50);
    runtime.input().pointer.release();
    runtime.pass(1000);
  }
  void tap(stage::Point at) {
    press(at);
    runtime.input().pointer.release();
    runtime.pass(1000);
  }

  // Both points lie 10 from the outer and the lower edge of a book 600 wide and 300 high, and so
  // within the corner squares.
  static constexpr stage::Point LEFT{10, 290};
  static constexpr stage::Point RIGHT{590, 290};
  Ref<FlippingDoublePageContainer> book = make<FlippingDoublePageContainer>();
  Ref<PageFlipBtnComponent> left = make<PageFlipBtnComponent>();
  Ref<PageFlipBtnComponent> right = make<PageFlipBtnComponent>();
  int clicks = 0;
};

TEST_F(FlippingDoublePageContainerTest, TurnsOverOrFallsBack) {
  EXPECT_EQ(spread(), Spread(0, 1));
  // The spine is at 300. Let go at 400 the page is still on its own half and falls back; at 200 it
  // has crossed over and turns.
  drag(RIGHT, {400, 200});
  EXPECT_EQ(spread(), Spread(0, 1));
  drag(RIGHT, {200, 200});
  EXPECT_EQ(spread(), Spread(2, 3));
  drag(LEFT, {100, 200});
  EXPECT_EQ(spread(), Spread(2, 3));
  drag(LEFT, {500, 200});
  EXPECT_EQ(spread(), Spread(0, 1));
}

TEST_F(FlippingDoublePageContainerTest, FallsBackAsFastAsItTurnsOver) {
  press(RIGHT);
  runtime.pass(200);
  runtime.input().pointer.move({400, 200});
  runtime.pass(50);
  runtime.input().pointer.release();
  // 300 pixels to go, 35 in a frame.
  runtime.pass(10 * FRAME);
  EXPECT_EQ(spread(), Spread(0, 1));
}

TEST_F(FlippingDoublePageContainerTest, TurnsOverByATapUpToBothEnds) {
  tap(LEFT);
  EXPECT_EQ(spread(), Spread(0, 1));
  // Five pages leave the last one, index 4, alone on the left. A further tap there changes
  // nothing.
  for (const Spread& next : {Spread(2, 3), Spread(4, -1), Spread(4, -1)}) {
    tap(RIGHT);
    EXPECT_EQ(spread(), next);
    EXPECT_EQ(book->currentPageIndex(), next.first);
  }
  EXPECT_EQ(right->opacity(), 0);
  drag(LEFT, {100, 200});
  EXPECT_EQ(spread(), Spread(4, -1));
  tap(LEFT);
  EXPECT_EQ(spread(), Spread(2, 3));
  EXPECT_EQ(right->opacity(), 1);
  // Six presses were made, and all count: the one of the drag and those that had no page to turn
  // as well.
  EXPECT_EQ(clicks, 6);
}

TEST_F(FlippingDoublePageContainerTest, TakesNoSecondPageWhileOneTurns) {
  press(RIGHT);
  runtime.input().pointer.release();
  runtime.pass(5 * FRAME);
  tap(RIGHT);
  // Had the second tap been taken, the book would be at (4, -1) by now.
  EXPECT_EQ(spread(), Spread(2, 3));
}

TEST_F(FlippingDoublePageContainerTest, LetsGoWhenTheAppIsSentAway) {
  press(RIGHT);
  runtime.pass(200);
  // The press is still held here. The page has to fall back without a release, and the late
  // release must not disturb the next tap.
  stage::Application::instance().dispatchEvent(stage::Event(stage::Application::DEACTIVATE));
  runtime.pass(1000);
  EXPECT_EQ(spread(), Spread(0, 1));
  runtime.input().pointer.release();
  tap(RIGHT);
  EXPECT_EQ(spread(), Spread(2, 3));
}

TEST_F(FlippingDoublePageContainerTest, EndsInTheMiddleOfATurn) {
  press(RIGHT);
  runtime.pass(50);
  // The release and the frames that follow find a book without pages and have to cope with that.
  book->clearComponentData();
  runtime.input().pointer.release();
  runtime.pass(1000);
  EXPECT_TRUE(book->pages().empty());
}

}  // namespace
}  // namespace common
