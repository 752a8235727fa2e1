#include "common/SpriteTest.h"
#include "common/tools/events/CustomEvent.h"
#include "common/widgets/lists/Scrollbar.h"
#include "common/widgets/lists/VerticalListComponentTablet.h"

namespace common {
namespace {

using stage::make;
using stage::Ref;

// A list of 20 buttons, 100 wide and 50 high, in a frame of 100 by 200.
class ListTest : public SpriteTest {
 protected:
  ListTest() {
    ripper->ripButton(art("Row", 3, "default_fra@1 rollOver_fra@2 mouseDown_fra@3", "0 0 100 50"), "row");
    list->setupScrollPaneComponent(100, 202);
    list->createScrollBar();
    for (int i = 0; i < 20; ++i) list->addToMe(makeRow());
    runtime.stage().addChild(list);
    list->enableMe();
    list->addEventListener(stage::Event::ENTER_FRAME, list.get(), [this] { list->animateMe(); });
    list->addEventListener(VerticalListComponentShell::ITEM_SELECTED, list.get(), [this] { ++selections; });
  }

  Ref<ButtonComponent> makeRow() {
    const auto row = make<ButtonComponent>();
    row->setupButtonComponent(ripper, "row");
    return row;
  }
  double position() const { return list->components()[0]->toStage({}).y; }
  void drag(double from, double to, int steps = 6) {
    stage::Pointer& pointer = runtime.input().pointer;
    pointer.move({50, from});
    pointer.press();
    for (int i = 1; i <= steps; ++i) {
      pointer.move({50, from + (to - from) * i / steps});
      runtime.pass(stage::Loop::STEP);
    }
    pointer.release();
  }
  void tap(double y) { drag(y, y, 1); }

  Ref<VerticalListComponentTablet> list = make<VerticalListComponentTablet>();
  int selections = 0;
};

TEST_F(ListTest, FollowsTheFingerGlidesOnAndSpringsBack) {
  drag(150, 30);
  EXPECT_EQ(position(), -120);
  runtime.pass(500);
  EXPECT_EQ(position(), -180) << "three steps of 20 further";
  drag(30, 190);
  runtime.pass(500);
  EXPECT_EQ(position(), 0);
  list->forceJumptoBottom();
  EXPECT_EQ(position(), -800);
  drag(150, 30);
  runtime.pass(500);
  EXPECT_EQ(position(), -800);
  drag(150, 30, 1);
  EXPECT_EQ(position(), -920) << "a flick within one frame";
}

TEST_F(ListTest, OnlyATapSelects) {
  drag(145, 130);
  EXPECT_EQ(list->selectedComponent(), list->components()[2]);
  EXPECT_TRUE(list->selectedComponent()->locked());
  tap(140);
  EXPECT_EQ(selections, 1);

  drag(10, 45, 3);
  runtime.pass(500);
  EXPECT_EQ(selections, 1) << "press and release were on the same row";
  tap(10);
  EXPECT_EQ(selections, 2);
  EXPECT_FALSE(list->components()[2]->locked());

  list->preselectComponent(10);
  runtime.pass(500);
  EXPECT_EQ(position(), -500);
  EXPECT_EQ(selections, 2);
}

TEST_F(ListTest, ItemsComeAndGo) {
  list->addToMe(makeRow(), 10, true);
  EXPECT_EQ(position(), 60);
  const auto last = makeRow();
  list->addToMe(last);
  EXPECT_EQ(last->y(), 20 * 50 + 60);
  while (list->components().size() > 2) list->removeFromMe(list->components().back());
  EXPECT_FALSE(list->contentOverflowsMask());
  drag(150, 30);
  list->forceJumptoTop();
  runtime.pass(500);
  EXPECT_EQ(position(), 60) << "a short list stays at the top";
  list->clearComponentData();
  runtime.pass(100);
}

class ScrollbarTest : public SpriteTest {
 protected:
  ScrollbarTest() {
    bar->setupScrollBar(ripper, 200);
    runtime.stage().addChild(bar);
    bar->enableMe();
    bar->addEventListener(Scrollbar::EVENT_UPDATE_POSITION, bar.get(), [this](const stage::Event& event) {
      reported.push_back(dynamic_cast<const CustomEvent&>(event).eventBody().toNumber());
    });
  }

  Ref<Scrollbar> bar = make<Scrollbar>();
  std::vector<double> reported;
};

TEST_F(ScrollbarTest, TheThumbIsDraggedAlongTheTrackUntilThePointerLeavesIt) {
  stage::Pointer& pointer = runtime.input().pointer;
  pointer.move({9, 5});
  pointer.press();
  pointer.move({9, 80});
  pointer.move({30, 95});
  pointer.move({9, 110});
  pointer.release();
  EXPECT_THAT(reported, testing::ElementsAre(0.5, 0.6));
  pointer.move({9, 50});
  pointer.press();
  pointer.release();
  EXPECT_EQ(reported.back(), 0.25);
}

}  // namespace
}  // namespace common
