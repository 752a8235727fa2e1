/*
 * The tests put the same four pages into different containers and compare how each changes its
 * page: at once, by sliding, by sliding off the page beneath, or by turning at the corners. The
 * fixture records the names of the transition events in order, and works out from the display tree
 * which pages are on show and how they are stacked. Where a change takes time, the clock must run
 * on before its end can be seen. Calls made meanwhile show what the container refuses.
 */
#include "common/InputTextDouble.h"
#include "common/SpriteTest.h"
#include "common/pages/FlippingSinglePageContainer.h"
#include "common/pages/SlidingSinglePageContainer.h"
#include "common/widgets/boxes/EmptyBox.h"

namespace common {
namespace {

using stage::make;
using stage::Ref;
using testing::ElementsAre;

constexpr const char* START = PagesContainerBase::EVENT_TRANSITION_START;
constexpr const char* END = PagesContainerBase::EVENT_TRANSITION_END;
constexpr const char* CHANGED = PagesContainerBase::EVENT_PAGE_CHANGED;

class PagesContainersTest : public SpriteTest {
 protected:
  // With four pages, 200 wide and 100 high.
  template <class Container>
  Ref<Container> filled() {
    const auto made = make<Container>();
    runtime.stage().addChild(made);
    for (const char* event : {START, END, CHANGED})
      made->addEventListener(event, made.get(), [this, event] { told.push_back(event); });
    for (auto& page : pages) {
      page = make<EmptyBox>(200, 100);
      // The fill gives the page an area of its own size.
      page->graphics().fillRectangle({0, 0, 200, 100}, 0);
      made->addPage(page);
    }
    return made;
  }
  // Hands out the record and empties it, so each check sees only what was told since the one
  // before.
  std::vector<std::string> takeTold() { return std::exchange(told, {}); }
  // Of those on show, from the lowest up.
  std::vector<int> shown(const stage::Container& container) {
    std::vector<std::pair<int, int>> found;
    // A page counts if it is on the stage and inside this container. Sorting by child index gives
    // the stacking order, so the uppermost page comes last.
    for (int i = 0; i < 4; ++i)
      if (pages[i]->stage() && container.contains(pages[i]))
        found.emplace_back(pages[i]->parent()->childIndex(pages[i]), i);
    std::sort(found.begin(), found.end());
    std::vector<int> indices;
    for (const auto& [place, index] : found) indices.push_back(index);
    return indices;
  }

  std::vector<Ref<QMComponent>> pages = std::vector<Ref<QMComponent>>(4);
  std::vector<std::string> told;
};

TEST_F(PagesContainersTest, ShowsTheFirstPageAndGoesRound) {
  const auto container = filled<SinglePageContainer>();
  EXPECT_THAT(shown(*container), ElementsAre(0));
  EXPECT_THAT(takeTold(), ElementsAre());

  // Going back from page 0 leads round to page 3. One change tells START twice, then END and
  // CHANGED.
  container->prevPage();
  EXPECT_THAT(shown(*container), ElementsAre(3));
  EXPECT_THAT(takeTold(), ElementsAre(START, START, END, CHANGED));
  container->nextPage();
  EXPECT_EQ(container->currentPageIndex(), 0);
  // Indices run from 0 to 3; 4 and -1 are ignored and page 0 stays.
  container->gotoPageAt(4);
  container->gotoPageAt(-1);
  EXPECT_EQ(container->currentPage(), pages[0]);

  container->clearComponentData();
  // Without pages these calls have nowhere to go and must leave the current page null.
  container->gotoLastPage();
  container->nextPage();
  EXPECT_EQ(container->currentPage(), nullptr);
  EXPECT_EQ(container->maxWidth(), 0);
}

TEST_F(PagesContainersTest, LocksTheFocusOfTheFieldsOnItsPages) {
  const auto container = filled<SinglePageContainer>();
  const auto field = make<InputTextDouble>();
  pages[0]->addChild(field);
  container->lockInputFocus();
  EXPECT_TRUE(field->focusLocked);
  container->unlockInputFocus();
  EXPECT_FALSE(field->focusLocked);
}

TEST_F(PagesContainersTest, SlidesInFromTheSideOfTheNewPage) {
  const auto container = filled<SlidingSinglePageContainer>();
  // This container does not go round: before page 0 there is nothing, and nothing is told.
  container->prevPage();
  EXPECT_THAT(takeTold(), ElementsAre());

  container->gotoPageAt(2);
  EXPECT_EQ(container->currentPageIndex(), 2);
  // Half of the slide is over, so the old page has moved 100 of its 200 to the left and the new
  // one is 100 short of its place.
  runtime.pass(500);
  EXPECT_NEAR(pages[0]->x(), -100, 5);
  EXPECT_NEAR(pages[2]->x(), 100, 5);
  // A call in the middle of a slide does not change where it leads: page 2 arrives, with one END
  // and one CHANGED.
  container->gotoPageAt(3);
  runtime.pass(600);
  EXPECT_THAT(takeTold(), ElementsAre(START, START, START, END, CHANGED));
  EXPECT_THAT(shown(*container), ElementsAre(2));
  EXPECT_EQ(container->currentPageIndex(), 2);

  container->overrideWidth(1000);
  container->prevPage();
  // The new page starts a whole width away, which is now the 1000 set above instead of 200. Going
  // back, it comes from the left.
  EXPECT_EQ(pages[1]->x(), -1000);
  runtime.pass(1100);
  EXPECT_EQ(pages[1]->x(), 0);
  takeTold();

  // Page 1 is already shown, so there is no slide: all events come at once and no lock is left
  // behind.
  container->gotoPageAt(1);
  EXPECT_THAT(takeTold(), ElementsAre(START, START, END, CHANGED));
  EXPECT_FALSE(container->transitionLock());
  EXPECT_THAT(shown(*container), ElementsAre(1));
}

TEST_F(PagesContainersTest, SlidesOffThePageBeneath) {
  const auto container = filled<SwappingSinglePageContainer>();
  container->setSpeed(0.5);
  // From the lowest up: the next page already waits beneath the current one.
  EXPECT_THAT(shown(*container), ElementsAre(1, 0));

  container->nextPage();
  // The second call falls into the running slide and is dropped, so page 1 is reached and not page
  // 2.
  container->nextPage();
  runtime.pass(600);
  EXPECT_EQ(container->currentPage(), pages[1]);
  EXPECT_THAT(shown(*container), ElementsAre(2, 1));

  container->prevPage();
  // The page coming back starts one width to the left and invisible, then slides in over the
  // current one.
  EXPECT_EQ(pages[0]->x(), -200);
  EXPECT_EQ(pages[0]->opacity(), 0);
  runtime.pass(600);
  EXPECT_EQ(pages[0]->x(), 0);
  EXPECT_EQ(pages[0]->opacity(), 1);
  EXPECT_THAT(shown(*container), ElementsAre(1, 0));

  // Five steps are more than there are pages. The container stops at page 3, which has nothing
  // beneath it.
  for (int i = 0; i < 5; ++i) container->nextPage(), runtime.pass(600);
  EXPECT_THAT(shown(*container), ElementsAre(3));
  container->gotoFirstPage();
  runtime.pass(600);
  EXPECT_THAT(shown(*container), ElementsAre(3, 2));
  // None of the moves above has told START, END or CHANGED.
  EXPECT_THAT(takeTold(), ElementsAre());
}

TEST_F(PagesContainersTest, TurnsSinglePagesByTheirCorners) {
  const auto container = filled<FlippingSinglePageContainer>();
  const auto left = make<PageFlipBtnComponent>();
  const auto right = make<PageFlipBtnComponent>();
  for (const auto& corner : {left, right}) corner->graphics().fillRectangle({0, 0, 20, 20}, 0);
  const auto sheet = make<EmptyBox>(200, 100);
  container->setPageBase(sheet);
  container->makeCorners(left, right);
  container->setSpeed(0.5);
  const auto tap = [&](double x) {
    // The corners are 20 square and the page is 100 high, so y = 95 hits the lower edge of either.
    runtime.input().pointer.move({x, 95});
    runtime.input().pointer.press();
    runtime.input().pointer.release();
  };

  tap(195);
  runtime.pass(250);
  // The sheet lies with the pages only while one turns. Once the turn is over, it has no parent
  // and the page has lost its mask.
  EXPECT_EQ(sheet->parent(), pages[1]->parent());
  runtime.pass(300);
  EXPECT_EQ(container->currentPage(), pages[1]);
  EXPECT_EQ(pages[1]->mask(), nullptr);
  EXPECT_EQ(sheet->parent(), nullptr);

  tap(195);
  runtime.pass(600);
  tap(5);
  // Going back, the page starts tilted by 10 degrees and straightens as it comes down.
  EXPECT_EQ(pages[1]->rotation(), -10);
  runtime.pass(600);
  EXPECT_EQ(pages[1]->rotation(), 0);
  EXPECT_THAT(shown(*container), ElementsAre(2, 1));

  tap(195);
  // Nothing is checked after this: the time left of the turn just has to pass without a page to
  // work on.
  container->clearComponentData();
  runtime.pass(600);
}

TEST_F(PagesContainersTest, OfBothCornersThatAreSeenOnlyThoseWithAPageMove) {
  ripper->ripMovieClip(art("Corner", 3), "Corner");
  const auto container = filled<FlippingSinglePageContainer>();
  const auto left = make<PageFlipBtnComponent>();
  const auto right = make<PageFlipBtnComponent>();
  for (const auto& corner : {left, right}) corner->setupComponent(ripper, "Corner");
  container->makeCorners(left, right);
  const auto moves = [&](const Ref<PageFlipBtnComponent>& corner) {
    EXPECT_EQ(corner->opacity(), 1);
    std::set<int> pictures;
    // More than one picture within 40 frames means that the corner is animated; a still one gives
    // just one.
    for (int frame = 0; frame < 40; ++frame) {
      runtime.pass(stage::Loop::STEP);
      pictures.insert(corner->getCurAnimFrame());
    }
    return pictures.size() > 1;
  };
  for (int page = 0; page < 4; ++page) {
    // At the first page the left corner stays visible but still, at the last page the right one
    // does.
    EXPECT_EQ(moves(left), page > 0) << page;
    EXPECT_EQ(moves(right), page < 3) << page;
    container->nextPage();
    runtime.pass(1100);
  }
}

}  // namespace
}  // namespace common
