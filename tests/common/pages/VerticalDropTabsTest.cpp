/*
 * The tests pull a tall top page down over a bottom page and up again, checking its height and the
 * events told on the way. Dropping and pulling up take time, and no other move begins until they
 * are done.
 */
#include "common/RunningApp.h"
#include "common/pages/VerticalDropTabs.h"
#include "common/widgets/boxes/EmptyBox.h"

namespace common {
namespace {

using stage::make;
using testing::ElementsAre;
using testing::IsEmpty;

constexpr const char* START = PagesContainerBase::EVENT_TRANSITION_START;
constexpr const char* END = PagesContainerBase::EVENT_TRANSITION_END;
constexpr const char* CHANGED = PagesContainerBase::EVENT_PAGE_CHANGED;

class VerticalDropTabsTest : public RunningApp {
 protected:
  VerticalDropTabsTest() {
    runtime.stage().addChild(tabs);
    // The offsets set the two resting places of the top page, which is 900 high: pulled up it lies
    // at 100 - 900 = -800, dropped at -80.
    tabs->scaledOffsetBottom = 80;
    tabs->scaledOffsetTop = 100;
    for (const char* event : {START, END, CHANGED})
      tabs->addEventListener(event, tabs.get(), [this, event] { told.push_back(event); });
    tabs->setBottomPage(make<EmptyBox>(500, 500));
  }
  std::vector<std::string> takeTold() { return std::exchange(told, {}); }

  stage::Ref<VerticalDropTabs> tabs = make<VerticalDropTabs>();
  stage::Ref<EmptyBox> top = make<EmptyBox>(500, 900);
  std::vector<std::string> told;
};

TEST_F(VerticalDropTabsTest, TheTopPageDropsAndIsPulledUp) {
  tabs->setTopPage(top);
  tabs->showTop();
  EXPECT_EQ(top->y(), -800);
  runtime.pass(500);
  // Nothing else begins before it has come down.
  tabs->swap();
  EXPECT_THAT(takeTold(), ElementsAre(START));
  runtime.pass(600);
  EXPECT_EQ(top->y(), -80);
  EXPECT_TRUE(tabs->showingTop());
  EXPECT_THAT(takeTold(), ElementsAre(END, CHANGED));

  // The top page is down already, so there is nothing to do or to tell.
  tabs->nextPage();
  EXPECT_THAT(takeTold(), IsEmpty());
  // The forced place replaces the computed -800 when the page is pulled up.
  tabs->scaledForcedTop = -750;
  tabs->prevPage();
  runtime.pass(1100);
  EXPECT_EQ(top->y(), -750);
  EXPECT_FALSE(tabs->showingTop());
}

TEST_F(VerticalDropTabsTest, TheBottomPageMayStandAlone) {
  // No top page has been set, so there is nothing to swap with.
  tabs->showBottom();
  tabs->swap();
  tabs->swapLayers();
  EXPECT_EQ(tabs->currentPage(), tabs->bottomPage());
  EXPECT_THAT(takeTold(), IsEmpty());
}

}  // namespace
}  // namespace common
