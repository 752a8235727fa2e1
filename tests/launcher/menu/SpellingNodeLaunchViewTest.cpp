/*
 * Opens the popup of a spelling list, clicks its tabs and games by their position, and checks
 * which game is reported and which tab is remembered. The remembered tab lives in a shared record
 * that recorded() reads, while the reported games arrive in the list of the base class, because
 * the constructor listens for selected items before a view exists. The cases cover a list with its
 * data, one whose data comes late, one with too few groups and a game that is not known.
 */
#include "launcher/menu/spellinglaunch/SpellingNodeLaunchView.h"

#include "launcher/menu/MenuViewTest.h"
#include "launcher/menu/nodes/Exercises.h"
#include "launcher/menu/spellinglaunch/SpellingExerciseNodeGraphic.h"
#include "launcher/records/FreeLearningMenuVO.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace launcher {

namespace {

class SpellingNodeLaunchViewTest : public MenuViewTest {
 protected:
  SpellingNodeLaunchViewTest() { keep(common::GestureMenu::EVENT_ITEM_SELECTED, "tag"); }

  // Tabs count from 0 and stand 212 apart: tab 0 is clicked at x 190, tab 2 at 190 + 424 = 614.
  void clickTab(int index) { user.click({190 + 212.0 * index, 315}); }
  static int recorded() { return FreeLearningMenuVO::getInstance().spellingPopupNodeIndex; }

  static constexpr stage::Point FIRST_GAME = {200, 500};
  DataMenuNode* list = menu->open({"Year 2", "Spelling", "Term 1", "List 1: ai and ay"});
};

TEST_F(SpellingNodeLaunchViewTest, TabsShowTheirGamesAndAreRemembered) {
  const auto popup = show<SpellingNodeLaunchView>(list, 1);
  EXPECT_EQ(recorded(), 1);
  user.click(FIRST_GAME);
  clickTab(2);
  user.click(FIRST_GAME);
  EXPECT_EQ(recorded(), 2);
  EXPECT_THAT(told, ElementsAre("Static Words", "Word Builder 1"));

  int closed = 0;
  popup->addEventListener(SpellingNodeLaunchView::QUIT_SPELLING_LAUNCH_POPUP,
                          {popup.get(), [&](stage::Event&) { ++closed; }});
  user.click({825, 197});
  EXPECT_EQ(closed, 1);
}

TEST_F(SpellingNodeLaunchViewTest, TitlesAndGamesComeTogetherAndUntilThenTheTabsStandStill) {
  // The neighbour of the list has not been asked for its data yet, so the popup opens without
  // titles.
  DataMenuNode* unasked = list->parent()->childNodes()[1];
  show<SpellingNodeLaunchView>(unasked, 1);
  EXPECT_THAT(all<common::FteTextComponent>(), IsEmpty());
  EXPECT_THAT(all<common::SpinnerComponent>(), IsEmpty());
  // This click comes before the data and must have no effect: tab 1 is still the recorded one
  // further down.
  clickTab(2);

  unasked->requestNodeMenuData();
  user.wait(100);
  EXPECT_EQ(recorded(), 1);
  std::vector<std::string> texts;
  for (const auto* text : all<common::FteTextComponent>()) texts.push_back(text->text());
  EXPECT_THAT(texts, testing::IsSupersetOf({"Term 1", "Spelling"}));
  EXPECT_THAT(texts, testing::Not(testing::Contains(unasked->title())));
  user.click(FIRST_GAME);
  EXPECT_THAT(told, ElementsAre("Static Words"));
}

TEST_F(SpellingNodeLaunchViewTest, AListMayHaveFewerGroupsThanTabs) {
  const auto shortList = stage::make<SpellingListFolderNode>("9", "Short", list, menu->root, false, 500);
  // One group only, so the wish for tab 3 falls back to tab 0, and a click on the place of tab 3
  // changes nothing.
  shortList->populate(stage::List{
      stage::Record{{"id", 10}, {"name", "Spelling"}, {"menuable_type", "SpellingList"}, {"leaf", true}}});
  show<SpellingNodeLaunchView>(shortList, 3);
  EXPECT_EQ(recorded(), 0);
  EXPECT_TRUE(user.find("SpellingNodeLaunchView.SpellingAlphaBtnName"));
  EXPECT_FALSE(user.find("SpellingNodeLaunchView.SpellingWordBtnName"));
  clickTab(3);
  EXPECT_EQ(recorded(), 0);
  user.click(FIRST_GAME);
  EXPECT_THAT(told, ElementsAre("Word Builder 1"));
}

TEST_F(SpellingNodeLaunchViewTest, AnUnknownGameHasATileWithItsTitle) {
  const auto game = stage::make<SpellingExerciseNode>(
      stage::Record{{"id", 1}, {"name", "Chess"}, {"subject", "spelling"}, {"game_id", 999}}, list,
      menu->root);
  const auto tile = stage::make<SpellingExerciseNodeGraphic>(screen->ripper(), *game);
  EXPECT_GT(tile->width(), 0);
  tile->clearComponentData();
}

}  // namespace

}  // namespace launcher
