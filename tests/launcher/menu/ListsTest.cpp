#include "common/tools/QMLogger.h"
#include "common/tools/TrophyAssignmentTool.h"
#include "common/widgets/menus/HorizontalGestureMenu.h"
#include "launcher/menu/MenuViewTest.h"
#include "launcher/menu/lists/GrammarNodeMenuView.h"
#include "launcher/menu/lists/SpellingNodeMenuView.h"
#include "launcher/menu/lists/SpellingNodeViewAllMenuView.h"
#include "launcher/menu/nodes/Exercises.h"
#include "launcher/menu/nodes/Places.h"
#include "launcher/menu/tiles/CompreExerciseNodeGraphic.h"
#include "launcher/menu/tiles/PaginationComponent.h"
#include "launcher/menu/tiles/SpellingFolderNodeGraphic.h"

using testing::ElementsAre;

namespace launcher {

namespace {

class ListsTest : public MenuViewTest {
 protected:
  // How many tiles each row holds.
  std::vector<int> rows() const {
    std::vector<int> sizes;
    for (const auto* row : all<common::HorizontalGestureMenu>()) sizes.push_back(row->numItems());
    return sizes;
  }
};

TEST_F(ListsTest, ALongGroupEndsInATileThatLeadsToAll) {
  show<SpellingNodeMenuView>(menu->open({"Year 2", "Spelling"}));
  EXPECT_THAT(rows(), ElementsAre(12, 5, 2));
  const auto* termOne = all<common::HorizontalGestureMenu>().front();
  const auto* tag = termOne->tags().back().as<ViewAllNode>();
  ASSERT_TRUE(tag);
  screen->clearViewData();
  screen = stage::make<Screen>();
  runtime.stage().addChild(screen);
  show<SpellingNodeViewAllMenuView>(tag->node);
  EXPECT_THAT(rows(), ElementsAre(4, 4, 4, 2));
}

TEST_F(ListsTest, DotsTellWhereTheGroupsAndTheirRowsStand) {
  show<SpellingNodeMenuView>(menu->open({"Year 2", "Spelling"}));
  const auto marked = [this] {
    std::vector<int> dots;
    for (const auto* each : all<PaginationComponent>())
      for (int i = 0; i < each->childCount(); ++i)
        if (dynamic_cast<const common::AnimatedSpriteComponent&>(*each->childAt(i)).getCurAnimFrame() == 1)
          dots.push_back(i);
    return dots;
  };
  EXPECT_THAT(marked(), ElementsAre(0, 0, 0)) << "the third term has two lists";
  user.drag({500, 700}, {500, 500}, 150);
  user.wait(1500);
  EXPECT_THAT(marked(), ElementsAre(0, 0, 2));
}

TEST_F(ListsTest, ListsBeginAtTheirStartEachTime) {
  const auto placesOf = [this] {
    std::vector<int> places;
    for (const auto* list : all<common::AAGestureMenu>())
      places.push_back(list->determineVisibleSet()->startIndex);
    return places;
  };
  DataMenuNode* spelling = menu->open({"Year 2", "Spelling"});
  const auto view = show<SpellingNodeMenuView>(spelling);
  user.drag({500, 460}, {200, 460}, 150);
  user.wait(1500);
  user.drag({500, 700}, {500, 500}, 150);
  user.wait(1500);
  const std::vector<int> left = placesOf();
  ASSERT_GT(left[0], 0) << "the terms";
  ASSERT_GT(left[1], 0) << "the lists of the first";
  view->closeView();
  show<SpellingNodeMenuView>(spelling);
  EXPECT_THAT(placesOf(), testing::Each(0));
}

TEST_F(ListsTest, TheWordsOfAListHaveTheirOwnButtonOnItsTile) {
  keep(common::GestureMenu::EVENT_ITEM_SELECTED, "tag");
  keep(SpellingFolderNodeGraphic::SPELLING_LIST_SELECTED, "parentTitle");
  show<SpellingNodeMenuView>(menu->open({"Year 2", "Spelling"}));
  user.click({150, 440});
  user.click({273, 404});
  EXPECT_THAT(told, ElementsAre("List 1: ai and ay", "Term 1"));
}

TEST_F(ListsTest, TilesTakeWhatTheServersSayWheneverItComes) {
  const auto exercise = stage::make<CompreExerciseNode>(
      stage::Record{{"id", 1}, {"name", "Rain"}, {"subject", "quartz_comprehension"}}, menu->root,
      menu->root);
  const auto makeTile = [&] {
    const auto tile = stage::make<CompreExerciseNodeGraphic>(screen->ripper(), exercise->title());
    tile->waitForDataOf(*exercise);
    return tile;
  };
  const auto early = makeTile();
  makeTile()->clearComponentData();
  exercise->populateQuartzData(
      stage::Record{{"description", "It never stops."}, {"extract", stage::Record{{"genre", "Poem"}}}});
  exercise->populateScore(stage::Record{{"id", 1}, {"score", 65}});
  for (const auto& tile : {early, makeTile()}) {
    std::vector<common::FteTextComponent*> texts;
    collect(*tile, texts);
    ASSERT_EQ(texts.size(), 3u);
    EXPECT_EQ(texts[0]->text(), "Rain");
    EXPECT_EQ(texts[1]->text(), "It never stops.");
    EXPECT_EQ(texts[2]->text(), "Poem");
    std::vector<TrophyComponent*> trophies;
    collect(*tile, trophies);
    EXPECT_EQ(trophies[0]->getCurAnimFrame(), common::TrophyAssignmentTool::TROPHY_SILVER_FRAME);
  }
}

TEST_F(ListsTest, AReadingTextShowsItsOwnPictureWhereThereIsOne) {
  const std::pair<const char*, const char*> cases[] = {
      {"kite", "assets.comprethumbs.kite"},
      {"no-such-picture", CompreExerciseNodeGraphic::COMPRE_MISSING_THUMB},
      {"", CompreExerciseNodeGraphic::COMPRE_MISSING_THUMB}};
  for (const auto& [image, shown] : cases) {
    const auto exercise = stage::make<CompreExerciseNode>(
        stage::Record{{"id", 1}, {"name", "Rain"}, {"subject", "quartz_comprehension"}}, menu->root,
        menu->root);
    exercise->populateQuartzData(stage::Record{{"extract", stage::Record{{"image", image}}}});
    const auto tile = stage::make<CompreExerciseNodeGraphic>(screen->ripper(), exercise->title());
    tile->waitForDataOf(*exercise);
    std::vector<common::AnimatedSpriteComponent*> pictures;
    collect(*tile, pictures);
    ASSERT_FALSE(pictures.empty());
    EXPECT_THAT(pictures[0]->toString(), testing::HasSubstr("_sequenceName: " + std::string(shown) + ","));
  }
}

TEST_F(ListsTest, AListThatWasNeverPlayedLooksDifferentFromABadResult) {
  const struct {
    int complete;
    int frame;
  } cases[] = {{0, common::TrophyAssignmentTool::TROPHY_NOT_ATTEMPTED_FRAME},
               {1, common::TrophyAssignmentTool::TROPHY_NO_AWARD_FRAME}};
  for (const auto& each : cases) {
    const auto list = stage::make<SpellingListFolderNode>("9", "List", menu->root, menu->root, false, 501);
    const auto tile = stage::make<SpellingFolderNodeGraphic>(screen->ripper(), *list);
    list->populateScore(stage::Record{{"id", 9},
                                      {"complete", each.complete},
                                      {"out_of", 14},
                                      {"latest_total_percent", 30 * each.complete}});
    std::vector<TrophyComponent*> trophies;
    collect(*tile, trophies);
    EXPECT_EQ(trophies[0]->getCurAnimFrame(), each.frame) << each.complete;
  }
}

TEST_F(ListsTest, AnUnknownSubjectLooksLikeGrammar) {
  std::vector<std::string> reports;
  common::QMLogger::setSendErrorReportCallback(
      {screen.get(),
       [&](const common::QMError& error, const stage::Value&) { reports.push_back(error.message); }});
  const auto subject = stage::make<GrammarFolderNode>("9", "Poetry", menu->root, menu->root);
  show<GrammarNodeMenuView>(subject);
  EXPECT_THAT(reports, ElementsAre("Switch not found"));
}

}  // namespace

}  // namespace launcher
