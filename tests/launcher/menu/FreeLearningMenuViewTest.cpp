#include "launcher/menu/FreeLearningMenuView.h"

#include "common/RunningApp.h"
#include "common/records/FlashVarsVO.h"
#include "common/widgets/menus/GestureMenu.h"
#include "common/widgets/text/DefaultFonts.h"
#include "launcher/TrialMenu.h"
#include "launcher/menu/nodes/Places.h"
#include "launcher/records/App1LauncherVO.h"

using testing::ElementsAre;

namespace launcher {
namespace {

constexpr double CLOSING = 400;

// The screen with a menu whose requests are answered at once.
class FreeLearningMenuViewTest : public common::RunningApp {
 protected:
  FreeLearningMenuViewTest() {
    common::DefaultFonts();
    App1LauncherVO::getInstance().populateVO({.passrate = 80});
    open();
  }
  ~FreeLearningMenuViewTest() override { close(); }

  void open() {
    menu = stage::make<FreeLearningMenuView>();
    menu->setFlashVarsVO(common::FlashVarsVO::getInstance());
    runtime.stage().addChild(menu);
    menu->setupMe();
    runtime.pass(100);
  }
  void close() {
    menu->clearViewData();
    runtime.stage().removeChild(menu);
  }
  // As when an exercise is played meanwhile.
  void leaveAndReturn() {
    close();
    record().rootNode()->clearPopulatedData();
    open();
  }

  void tap(const stage::Value& tag, int index = 0) {
    menu->dispatchEvent(common::CustomEvent(common::GestureMenu::EVENT_ITEM_SELECTED,
                                            stage::Record{{"tag", tag}, {"index", index}}));
  }
  void select(const stage::Value& tag, int index = 0) {
    tap(tag, index);
    runtime.pass(CLOSING);
  }
  std::string backFrom(const stage::Value& tag) {
    select(tag);
    menu->onMenuBackBtn();
    runtime.pass(CLOSING);
    return record().curNode->title();
  }
  stage::Ref<SpellingListFolderNode> list(int place) {
    return dynamic_cast<SpellingListFolderNode*>(
        server->open({"Year 1", "Spelling", "Term 2"})->childNodes()[place].get());
  }
  static FreeLearningMenuVO& record() { return FreeLearningMenuVO::getInstance(); }

  stage::Ref<TrialMenu> server = stage::make<TrialMenu>();
  stage::Ref<FreeLearningMenuView> menu;
};

TEST_F(FreeLearningMenuViewTest, BackLeadsToWhatWasShownBefore) {
  DataMenuNode* spelling = server->open({"Year 1", "Spelling"});
  DataMenuNode* term = server->open({"Year 1", "Spelling", "Term 1"});
  EXPECT_TRUE(menu->isInRootMenu());
  EXPECT_EQ(backFrom(spelling->parent()), "Level Selection");
  EXPECT_EQ(backFrom(spelling), "Year 1");
  EXPECT_EQ(backFrom(term), "Year 1") << "a list already shows what is in its folders";
  EXPECT_EQ(backFrom(stage::make<ViewAllNode>(term)), "Spelling");
  EXPECT_EQ(backFrom(spelling), "Year 1") << "the grid is forgotten";
}

TEST_F(FreeLearningMenuViewTest, BackWhileTheMainMenuClosesLeadsToItAgain) {
  runtime.pass(1000);
  tap(server->open({"Year 1"}));
  runtime.pass(CLOSING / 4);
  EXPECT_FALSE(menu->isInRootMenu()) << "back would ask whether to sign out";
  menu->onMenuBackBtn();
  runtime.pass(CLOSING);
  EXPECT_TRUE(menu->isInRootMenu());
}

TEST_F(FreeLearningMenuViewTest, BackClosesThePopupAloneFirst) {
  select(stage::make<ViewAllNode>(server->open({"Year 1", "Spelling", "Term 2"})));
  select(list(0));
  EXPECT_EQ(record().spellingPopupNode, list(0));
  menu->onMenuBackBtn();
  EXPECT_FALSE(record().spellingPopupNode);
  EXPECT_EQ(record().curNode->title(), "Term 2");
  EXPECT_TRUE(record().viewAll);
  menu->onMenuBackBtn();
  EXPECT_EQ(record().curNode->title(), "Spelling");
}

TEST_F(FreeLearningMenuViewTest, AGroupOfGamesOpensItsListThere) {
  list(1)->requestNodeMenuData();
  select(list(1)->childNodes()[2], 2);
  EXPECT_EQ(record().spellingPopupNode, list(1));
  EXPECT_EQ(record().spellingPopupNodeIndex, 2);
}

TEST_F(FreeLearningMenuViewTest, AfterAnExerciseTheSameGamesCanBePlayedAgain) {
  select(stage::make<ViewAllNode>(server->open({"Year 1", "Spelling", "Term 2"})));
  select(list(1));
  record().spellingPopupNodeIndex = 3;
  for (int visit = 0; visit < 2; ++visit) {
    leaveAndReturn();
    EXPECT_EQ(record().curNode->title(), "Term 2");
    EXPECT_TRUE(record().viewAll);
    EXPECT_EQ(record().spellingPopupNodeIndex, 3);
    const auto& groups = record().spellingPopupNode->childNodes();
    ASSERT_EQ(groups.size(), 4u);
    const auto* game = dynamic_cast<ExerciseNode*>(groups[3]->childNodes().at(0).get());
    EXPECT_TRUE(game->exerciseLaunchInfo()) << "its tile starts nothing";
  }
}

TEST_F(FreeLearningMenuViewTest, AfterAnExerciseEachSubjectAndGroupShowsItsOwnProgress) {
  const auto expectProgress = [&] {
    bool isKnown = false;
    const stage::Ref<NoDataMenuNode> node = record().curNode;
    dynamic_cast<DataMenuNode&>(*node).waitTillScoreIsPopulated(
        {menu.get(), [&](const DataMenuNode&) { isKnown = true; }});
    EXPECT_TRUE(isKnown) << node->title();
  };
  select(server->open({"Year 1", "Spelling"}));
  leaveAndReturn();
  expectProgress();
  select(stage::make<ViewAllNode>(server->open({"Year 1", "Spelling", "Term 1"})));
  leaveAndReturn();
  expectProgress();
  menu->onMenuBackBtn();
  EXPECT_EQ(record().curNode->title(), "Spelling");
  expectProgress();
}

TEST_F(FreeLearningMenuViewTest, OnlyWhatLeadsOutIsToldToTheMediator) {
  std::vector<std::string> told;
  for (const char* event :
       {FreeLearningMenuView::LAUNCH_EXERCISE, FreeLearningMenuView::LOAD_CUSTOM_SPELLING})
    menu->addEventListener(event, {menu.get(), [&](stage::Event& sent) { told.push_back(sent.type()); }});
  select({});
  select(server->open({"Year 1"}));
  select(stage::make<CustomSpellingNode>(record().rootNode()));
  list(0)->requestNodeMenuData();
  DataMenuNode* games = list(0)->childNodes()[0];
  games->requestNodeMenuData();
  select(games->childNodes()[0]);
  EXPECT_THAT(told,
              ElementsAre(FreeLearningMenuView::LOAD_CUSTOM_SPELLING, FreeLearningMenuView::LAUNCH_EXERCISE));
  EXPECT_EQ(record().curNode->title(), "Year 1");
}

TEST_F(FreeLearningMenuViewTest, TheMainMenuMayCloseWhileItOpens) {
  for (const double moment : {0.0, 17.0, 200.0, 420.0, 900.0}) {
    close();
    open();
    runtime.pass(moment);
    select(server->open({"Year 1"}));
    EXPECT_EQ(record().curNode->title(), "Year 1") << moment;
    menu->onMenuBackBtn();
  }
}

}  // namespace
}  // namespace launcher
