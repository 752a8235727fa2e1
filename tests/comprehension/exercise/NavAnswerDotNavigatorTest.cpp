#include "comprehension/exercise/NavAnswerDotNavigator.h"

#include "child/driver/User.h"
#include "common/RunningApp.h"

namespace comprehension {
namespace {

using testing::ElementsAre;

class NavAnswerDotNavigatorTest : public common::RunningApp {
 protected:
  NavAnswerDotNavigatorTest() {
    runtime.stage().addChild(dots);
    dots->enableMe();
    dots->addEventListener(NavAnswerDotNavigator::EVENT_SELECTED, dots.get(),
                           [this] { selected.push_back(dots->current()); });
  }

  const NavAnswerDot& dot(int index) { return dynamic_cast<NavAnswerDot&>(*dots->getCompAtIndex(index)); }
  std::vector<int> pictures() {
    std::vector<int> frames;
    for (int i = 0; i < dots->numComponentsInBox(); ++i) frames.push_back(dot(i).getCurAnimFrame());
    return frames;
  }
  void press(int index) {
    user.click(dot(index).toStage({20, 22}));
    user.moveTo({1000, 700});
  }

  driver::User user{runtime};
  stage::Ref<NavAnswerDotNavigator> dots =
      stage::make<NavAnswerDotNavigator>(stage::make<common::SpriteRipper>(), 4);
  std::vector<int> selected;
};

TEST_F(NavAnswerDotNavigatorTest, ShowsHowFarTheStudentIs) {
  EXPECT_THAT(pictures(), ElementsAre(3, 0, 0, 0));
  dots->goToDotAt(2);
  EXPECT_THAT(pictures(), ElementsAre(1, 1, 3, 0));
  dots->markDot(2, true);
  dots->markDot(1, false);
  EXPECT_THAT(pictures(), ElementsAre(1, 4, 9, 0));
  dots->goToDotAt(1);
  dots->goToDotAt(4);
  EXPECT_THAT(pictures(), ElementsAre(1, 6, 7, 0));
}

TEST_F(NavAnswerDotNavigatorTest, LeadsToWhatWasReached) {
  dots->goToDotAt(1);
  press(1);
  press(2);
  EXPECT_THAT(selected, ElementsAre());
  press(0);
  EXPECT_THAT(selected, ElementsAre(0));
  EXPECT_THAT(pictures(), ElementsAre(3, 1, 0, 0));
  dots->disableMe();
  press(1);
  EXPECT_THAT(selected, ElementsAre(0));
}

}  // namespace
}  // namespace comprehension
