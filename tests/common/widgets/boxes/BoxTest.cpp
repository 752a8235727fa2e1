#include "common/RunningApp.h"
#include "common/records/QMStaticVars.h"
#include "common/widgets/boxes/Box.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/pictures/SpriteRipper.h"

namespace common {
namespace {

using stage::make;
using stage::Ref;
using testing::ElementsAre;

class BoxTest : public RunningApp {
 protected:
  static void fill(Box& box) {
    for (const int size : {10, 30, 20}) box.addComponent(make<EmptyBox>(size, size));
  }
  static std::vector<double> xs(const Box& box) {
    std::vector<double> found;
    for (int i = 0; i < box.numComponentsInBox(); ++i) found.push_back(box.getCompAtIndex(i)->x());
    return found;
  }
  static std::vector<double> ys(const Box& box) {
    std::vector<double> found;
    for (int i = 0; i < box.numComponentsInBox(); ++i) found.push_back(box.getCompAtIndex(i)->y());
    return found;
  }
};

TEST_F(BoxTest, EveryStylePlacesItsAxis) {
  using Places = std::vector<double>;
  const Places run{0, 15, 50}, runToEnd{30, 45, 80}, centredRun{15, 30, 65}, spread{0, 30, 80};
  const Places none{0, 0, 0}, atEnd{90, 70, 80}, centred{45, 35, 40};
  struct Case {
    const char* style;
    Places box, hBox, vBox;
  };
  const Case horizontal[] = {{"", run, run, none},
                             {QMAlignment::ALIGN_LEFT, run, run, none},
                             {QMAlignment::ALIGN_RIGHT, runToEnd, runToEnd, atEnd},
                             {QMAlignment::ALIGN_CENTRE_HORIZONTAL, centredRun, centredRun, centred},
                             {QMAlignment::JUSTIFY_LEFT, spread, spread, spread}};
  const Case vertical[] = {{"", run, none, run},
                           {QMAlignment::ALIGN_TOP, run, none, run},
                           {QMAlignment::ALIGN_BOTTOM, atEnd, atEnd, runToEnd},
                           {QMAlignment::ALIGN_CENTRE_VERTICAL, centredRun, centred, centredRun},
                           {QMAlignment::JUSTIFY_TOP, spread, spread, spread}};
  const auto check = [](const Case& expected, auto places) {
    const std::pair<Ref<Box>, Places> boxes[] = {{make<Box>(5, 100, 100), expected.box},
                                                 {make<HBox>(5, 100, 100), expected.hBox},
                                                 {make<VBox>(5, 100, 100), expected.vBox}};
    for (const auto& [box, wanted] : boxes) {
      box->applyStyle(expected.style);
      fill(*box);
      EXPECT_EQ(places(*box), wanted) << box->className() << " " << expected.style;
    }
  };
  for (const Case& expected : horizontal) check(expected, xs);
  for (const Case& expected : vertical) check(expected, ys);
}

TEST_F(BoxTest, WorksInDisplayPixels) {
  QMStaticVars::setScaleAmount(2);
  const auto row = make<HBox>(10, 300);
  for (int i = 0; i < 2; ++i) row->addComponent(make<EmptyBox>(50, 50));
  EXPECT_EQ(row->width(), 600);
  EXPECT_EQ(row->contentWidth(), 220);
  EXPECT_EQ(row->unscaledMaxHeight(), 50);
  row->applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  EXPECT_THAT(xs(*row), ElementsAre(190, 310));
}

TEST_F(BoxTest, ComponentsComeAndGoInTheirOrder) {
  const auto row = make<HBox>();
  fill(*row);
  const auto added = make<EmptyBox>(5, 5);
  row->addComponentAt(added, 4);
  row->addComponentAt(added, -1);
  EXPECT_EQ(row->numComponentsInBox(), 3);
  row->addComponentAt(added, 1, "fresh", "new ones");
  EXPECT_THAT(xs(*row), ElementsAre(0, 10, 15, 45));
  EXPECT_EQ(row->getComponentByName("fresh"), added);
  EXPECT_THAT(row->getComponentsByGroup("new ones"), ElementsAre(added));
  EXPECT_EQ(row->getComponentByName(""), nullptr);

  EXPECT_EQ(row->splice(1, 2).size(), 2u);
  EXPECT_EQ(added->parent(), nullptr);
  EXPECT_THAT(xs(*row), ElementsAre(0, 10));
  EXPECT_TRUE(row->splice(7, 2).empty());
  row->setBackgroundColor(0xFFFFFFFF);
  EXPECT_EQ(row->childCount(), 3);
  row->removeAllComponents();
  EXPECT_EQ(row->childCount(), 0);
}

TEST_F(BoxTest, AComponentWithATweenGlidesToItsPlace) {
  const auto row = make<HBox>();
  fill(*row);
  QMComponent* last = row->getCompAtIndex(2);
  last->enableTween(0.1);
  row->removeComponentAt(0);
  EXPECT_EQ(row->getCompAtIndex(0)->x(), 0);
  EXPECT_EQ(last->x(), 40);
  runtime.pass(200);
  EXPECT_EQ(last->x(), 30);
}

TEST_F(BoxTest, FlattenedComponentsStandWhereTheyWereOnTheStage) {
  const auto page = make<Box>();
  const auto ripper = make<SpriteRipper>();
  const auto picture = make<stage::Container>();
  picture->graphics().fillRectangle({0, 0, 200, 100}, 0x80C0F0);
  ripper->ripInitMovieClip(picture, "paper");
  page->createBackground("paper1", ripper);
  const auto column = make<VBox>();
  for (int i = 0; i < 2; ++i) {
    const auto row = make<HBox>();
    fill(*row);
    column->addComponent(row);
  }
  page->addComponent(column);
  page->setPlace(100, 200);
  runtime.stage().addChild(page);
  std::vector<Ref<QMComponent>> list;
  page->flatten(list);
  ASSERT_EQ(list.size(), 7u);
  EXPECT_EQ(list[0]->width(), 200);
  EXPECT_EQ(list[0]->y(), 200);
  EXPECT_EQ(list[3]->x(), 140);
  EXPECT_EQ(list[5]->x(), 110);
  EXPECT_EQ(list[5]->y(), 230);
}

}  // namespace
}  // namespace common
