#include "common/RunningApp.h"
#include "common/records/QMStaticVars.h"
#include "common/tools/events/CustomEvent.h"
#include "common/widgets/boxes/BoxDraggable.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/VBox.h"

namespace common {
namespace {

using stage::make;
using stage::Ref;
using testing::ElementsAre;

// A column of three rows, 100 wide and 40 high, at (100, 100).
class BoxDraggableTest : public RunningApp {
 protected:
  BoxDraggableTest() { runtime.stage().addChild(this->column); }

  Ref<VBox> makeColumn() {
    const auto made = make<VBox>(0, 100, 200, true);
    made->setPlace(100, 100);
    for (auto& row : rows) {
      row = make<EmptyBox>(100, 40);
      row->graphics().fillRectangle({0, 0, row->width(), row->height()}, 0x800000);
      made->addComponent(row);
    }
    made->enableMe();
    return made;
  }
  std::vector<int> order(const Box& box) const {
    std::vector<int> found;
    for (int i = 0; i < box.numComponentsInBox(); ++i)
      found.push_back(
          static_cast<int>(std::find(rows.begin(), rows.end(), box.getCompAtIndex(i)) - rows.begin()));
    return found;
  }
  void press(stage::Point at) {
    runtime.input().pointer.move(at);
    runtime.input().pointer.press();
  }
  void dragTo(stage::Point to) {
    runtime.input().pointer.move(to);
    runtime.pass(300);
  }
  void drop() {
    runtime.input().pointer.release();
    runtime.pass(300);
  }

  static constexpr int GAP = 3;
  std::vector<Ref<QMComponent>> rows = std::vector<Ref<QMComponent>>(3);
  Ref<VBox> column = makeColumn();
};

TEST_F(BoxDraggableTest, OpensAGapAndTakesTheComponentThere) {
  std::vector<stage::Value> dropped;
  column->addEventListener(BoxDraggable::COMPONENT_DROPPED, column.get(), [&](stage::Event& event) {
    if (const auto* custom = dynamic_cast<CustomEvent*>(&event)) dropped.push_back(custom->eventBody());
  });
  press({110, 110});
  dragTo({115, 155});
  EXPECT_EQ(rows[0]->x(), 5);
  EXPECT_THAT(order(*column), ElementsAre(1, GAP, 2));
  EXPECT_EQ(rows[1]->y(), 0);
  EXPECT_EQ(rows[2]->y(), 80);

  dragTo({500, 500});
  EXPECT_THAT(order(*column), ElementsAre(1, 2));
  dragTo({115, 155});
  drop();
  EXPECT_THAT(order(*column), ElementsAre(1, 0, 2));
  EXPECT_EQ(rows[0]->x(), 0);
  EXPECT_EQ(rows[0]->y(), 40);
  EXPECT_THAT(dropped, ElementsAre(stage::Value(rows[0])));

  press({110, 150});
  dragTo({110, 110});
  drop();
  EXPECT_THAT(order(*column), ElementsAre(0, 1, 2));
}

TEST_F(BoxDraggableTest, WithoutAPlaceTheComponentReturns) {
  press({110, 150});
  drop();
  EXPECT_THAT(order(*column), ElementsAre(0, 1, 2));
  column->setSortable(false);
  press({110, 190});
  dragTo({110, 110});
  drop();
  EXPECT_THAT(order(*column), ElementsAre(0, 1, 2));
}

TEST_F(BoxDraggableTest, OnlyEnabledBoxesLetGo) {
  column->disableMe();
  press({110, 110});
  dragTo({110, 190});
  EXPECT_EQ(rows[0]->y(), 0);
  drop();
  column->lockMe();
  column->enableMe();
  EXPECT_FALSE(column->enabled());
}

TEST_F(BoxDraggableTest, ClearingEndsTheDrag) {
  press({110, 110});
  dragTo({115, 155});
  runtime.stage().removeChild(column);
  column->clearComponentData();
  runtime.input().pointer.move({300, 300});
  drop();
  EXPECT_EQ(rows[0]->x(), 5);
  EXPECT_EQ(rows[0]->parent(), nullptr);
  EXPECT_FALSE(rows[0]->enabled());
}

TEST_F(BoxDraggableTest, TheWholeBoxTakesDropsAtAnyScale) {
  runtime.stage().removeChild(column);
  QMStaticVars::setScaleAmount(2);
  column = makeColumn();
  runtime.stage().addChild(column);
  press({110, 110});
  dragTo({220, 250});
  EXPECT_THAT(order(*column), ElementsAre(1, 2, GAP));
}

TEST_F(BoxDraggableTest, AManagerCarriesComponentsFromBoxToBox) {
  const auto target = make<HBox>(0, 300, 40, true, 1);
  target->setPlace(300, 100);
  runtime.stage().addChild(target);
  column->setSortable(false);
  QMComponent* carried = nullptr;
  column->setupDragDropFunctions({column.get(), [&](QMComponent* component) { carried = component; }});
  press({110, 150});
  ASSERT_EQ(carried, rows[1]);
  EXPECT_THAT(order(*column), ElementsAre(0, 2));

  runtime.stage().addChild(carried);
  carried->setPlace(100, 140);
  column->beginExternalRedraw();
  EXPECT_THAT(order(*column), ElementsAre(0, GAP, 2));
  carried->setPlace(310, 100);
  column->beginExternalRedraw();
  carried->setPlace(100, 140);
  column->beginExternalRedraw();
  EXPECT_THAT(order(*column), ElementsAre(0, 2));

  carried->setPlace(310, 100);
  target->beginExternalSorting(carried);
  runtime.pass(50);
  EXPECT_EQ(target->numComponentsInBox(), 1);
  target->endExternalSorting();
  column->endExternalRedraw(true);
  target->moveComponentToNewIndex(carried);
  EXPECT_THAT(order(*target), ElementsAre(1));
  EXPECT_FALSE(target->hasRoom());
}

}  // namespace
}  // namespace common
