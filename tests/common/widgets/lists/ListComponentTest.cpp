#include "common/widgets/lists/ListComponent.h"

#include "child/driver/Shown.h"
#include "common/RunningApp.h"
#include "common/tools/elements/WordElement.h"
#include "common/widgets/text/ComprehensionFonts.h"
#include "stage/input/Pointer.h"

namespace common {
namespace {

using stage::make;
using stage::Point;
using stage::Ref;

// Ten rows, 50 high, in a frame of 200 by 200.
class ListComponentTest : public RunningApp {
 protected:
  ListComponentTest() {
    ComprehensionFonts();
    std::vector<Ref<ListItemObject>> options;
    for (int id = 0; id < 10; ++id)
      options.push_back(make<ListItemObject>(id, QuestionElements{make<WordElement>("word")}));
    list->setupListComponent(ripper, options, 20, 200, 202, 50, 0);
    runtime.stage().addChild(list);
    list->enableMe();
    list->addEventListener(stage::Event::ENTER_FRAME, list.get(), [this] { list->animateMe(); });
    list->addEventListener(ListItem::LISTITEM_SELECTED, list.get(), [this](const stage::Event& event) {
      chosen.push_back(dynamic_cast<const ListItem&>(*event.target()).listItemData().id);
    });
  }

  void drag(Point from, Point to) {
    stage::Pointer& pointer = runtime.input().pointer;
    pointer.move(from);
    pointer.press();
    for (int step = 1; step <= 6; ++step) {
      pointer.move({from.x + (to.x - from.x) * step / 6, from.y + (to.y - from.y) * step / 6});
      runtime.pass(stage::Loop::STEP);
    }
    pointer.release();
    runtime.pass(500);
  }

  double position() const { return list->components()[0]->toStage({}).y; }

  Ref<SpriteRipper> ripper = make<SpriteRipper>();
  Ref<ListComponent> list = make<ListComponent>();
  std::vector<int> chosen;
};

TEST_F(ListComponentTest, OnlyATapChooses) {
  drag({100, 175}, {100, 75});
  EXPECT_THAT(chosen, testing::IsEmpty());
  list->forceJumpToPosition(-100);
  drag({100, 175}, {104, 170});
  EXPECT_THAT(chosen, testing::ElementsAre(5));
}

TEST_F(ListComponentTest, TheScrollBarMovesTheRowsAndFollowsThem) {
  const auto* bar = driver::shown<Scrollbar>(*list).front();
  EXPECT_EQ(bar->x(), 182);
  const stage::DisplayObject* thumb = driver::shown<ButtonComponent>(*bar).back();
  drag({191, 10}, {191, 85});
  EXPECT_EQ(position(), -150);
  drag({191, 190}, {191, 190});
  EXPECT_EQ(position(), -285);
  EXPECT_THAT(chosen, testing::IsEmpty());
  drag({100, 100}, {100, 160});
  EXPECT_EQ(position(), -195);
  EXPECT_EQ(thumb->y(), 97.5);
}

}  // namespace
}  // namespace common
