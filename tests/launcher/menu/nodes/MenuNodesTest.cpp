/*
 * Feeds menu nodes with server replies written as JSON and checks the children they make, the
 * requests they send and the scores they take. The fixture listens at the root, where the requests
 * of the folders below it arrive, and notes each as a word and the title of the asking node.
 * Requests pile up until takeAsked() empties the list, so a test takes them before the step it
 * wants to judge. Many cases go through one cycle: populate a node, clear it as on a return to the
 * menu, and populate it again.
 */
#include "common/Running.h"
#include "common/tools/events/CustomEvent.h"
#include "launcher/menu/nodes/Exercises.h"
#include "launcher/menu/nodes/Folders.h"
#include "launcher/menu/nodes/Places.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace launcher {

namespace {

class MenuNodesTest : public common::Running {
 protected:
  MenuNodesTest() {
    listen(DataMenuNode::REQUEST_NODE_MENU_DATA, "data");
    listen(FolderNode::REQUEST_NODE_SCORE_DATA, "scores");
    listen(FolderNode::REQUEST_QUARTZ_EXERCISE_METADATA, "metadata");
  }

  void listen(const char* request, const std::string& word) {
    root->addEventListener(request, {root.get(), [this, word](stage::Event& event) {
                                       const auto& body =
                                           dynamic_cast<common::CustomEvent&>(event).eventBody();
                                       // The event body is the asking node itself, so a request
                                       // from the node "Folder" for its scores reads "scores
                                       // Folder".
                                       asked.push_back(word + " " + body.as<DataMenuNode>()->title());
                                     }});
  }
  // Taking empties the list, so the next check sees only the requests made since this one.
  std::vector<std::string> takeAsked() { return std::exchange(asked, {}); }

  static stage::Value json(const std::string& text) { return stage::json::parse(text); }
  static std::vector<std::string> titles(const DataMenuNode& node) {
    std::vector<std::string> all;
    for (const auto& child : node.childNodes()) all.push_back(child->title());
    return all;
  }
  template <class Folder>
  stage::Ref<Folder> folder(bool leaf) {
    // The root serves both as parent and as root, so the requests of the folder reach the
    // listeners of the fixture.
    return stage::make<Folder>("7", "Folder", root, root, leaf);
  }

  stage::Ref<RootMenuNode> root = stage::make<RootMenuNode>("1", "Level Selection");
  std::vector<std::string> asked;
};

TEST_F(MenuNodesTest, TheRowsOfTheServerBecomeTheirOwnKindOfNode) {
  root->populate(json(R"([{"id": 2, "name": "Year 1"}])"));
  // The root asks for no scores when it is filled, unlike the folders below it.
  EXPECT_THAT(takeAsked(), IsEmpty());
  DataMenuNode* year = root->childNodes()[0];
  // The name of the subject chooses the class, and its case counts: "Comprehension" becomes a
  // CompreFolderNode, "comprehension" a plain FolderNode.
  year->populate(json(R"([{"id": 3, "name": "Spelling"}, {"id": 4, "name": "Comprehension"},
                          {"id": 5, "name": "Writing"}, {"id": 6, "name": "comprehension"}])"));
  std::vector<std::string> classes;
  for (const auto& subject : year->childNodes()) classes.push_back(subject->className());
  EXPECT_THAT(classes,
              ElementsAre("SpellingFolderNode", "CompreFolderNode", "GrammarFolderNode", "FolderNode"));

  DataMenuNode* spelling = year->childNodes()[0];
  // Below spelling it is menuable_type that makes a list node, and menuable_id, here 501, becomes
  // its list id. A row without "leaf" counts as no leaf.
  spelling->populate(json(R"([{"id": 8, "name": "Sounds", "leaf": false},
                              {"id": 9, "name": "ai and ay", "menuable_type": "SpellingList",
                               "menuable_id": 501}])"));
  EXPECT_TRUE(dynamic_cast<SpellingFolderNode*>(spelling->childNodes()[0].get()));
  auto* list = dynamic_cast<SpellingListFolderNode*>(spelling->childNodes()[1].get());
  ASSERT_TRUE(list);
  EXPECT_EQ(list->spellingListId(), 501);
  EXPECT_FALSE(list->isLeaf());
  EXPECT_EQ(list->parent(), spelling);
  EXPECT_EQ(list->root(), root);

  list->populate(json(R"([{"id": 10, "leaf": true, "menuable_type": "SpellingList", "menuable_id": 501}])"));
  DataMenuNode* games = list->childNodes()[0];
  // The parent is a leaf, so its rows become exercises instead of folders. The exe_id may come as
  // text: "501" is read as the number 501, and "SPELLING" is turned into the app's own "Spelling".
  games->populate(
      json(R"([{"id": 11, "name": "Jigsaw", "subject": "SPELLING", "exe_id": "501", "game_id": 110,
                            "exercise_key": "501110"}])"));
  const auto* jigsaw = dynamic_cast<SpellingExerciseNode*>(games->childNodes()[0].get());
  ASSERT_TRUE(jigsaw);
  EXPECT_EQ(jigsaw->gameId(), 110);
  EXPECT_EQ(jigsaw->exerciseLaunchInfo()->subject, "Spelling");
  EXPECT_EQ(jigsaw->exerciseLaunchInfo()->spellingListId, 501);
  EXPECT_EQ(jigsaw->exerciseLaunchInfo()->spellingGameId, 110);
  EXPECT_EQ(jigsaw->exerciseLaunchInfo()->exerciseKey, "501110");
}

TEST_F(MenuNodesTest, EachKindOfFolderAsksForWhatItsVisitNeeds) {
  const stage::Value rows = json(R"([{"id": 1, "name": "One", "subject": "quartz_writing", "exe_id": 812}])");
  // The texts in first are the requests after the first reply, those in second the requests after
  // the same reply again. Their order counts, as whole lists are compared: a leaf FolderNode asks
  // for metadata before scores, a leaf GrammarFolderNode the other way round.
  const struct {
    stage::Ref<DataMenuNode> node;
    std::vector<std::string> first, second;
  } cases[] = {
      {folder<FolderNode>(false), {"scores Folder"}, {"scores Folder"}},
      {folder<FolderNode>(true), {"metadata Folder", "scores Folder"}, {"scores Folder"}},
      {folder<SpellingFolderNode>(true), {"scores Folder"}, {"scores Folder"}},
      {folder<CompreFolderNode>(false), {"scores Folder"}, {}},
      {folder<GrammarFolderNode>(true), {"scores Folder", "metadata Folder"}, {"metadata Folder"}},
  };
  for (const auto& each : cases) {
    SCOPED_TRACE(each.node->toString());
    each.node->populate(rows);
    EXPECT_EQ(takeAsked(), each.first);
    // The child is remembered before the second reply, because equal rows must keep the same
    // object and not make a new one.
    const DataMenuNode* child = each.node->childNodes()[0];
    each.node->populate(rows);
    EXPECT_EQ(takeAsked(), each.second);
    EXPECT_EQ(each.node->childNodes()[0], child);
  }
}

TEST_F(MenuNodesTest, ALeafWithoutExercisesWaitsForAReplyWithSome) {
  const struct {
    stage::Ref<DataMenuNode> node;
    bool populated;
  } cases[] = {{folder<FolderNode>(true), false},
               {folder<SpellingFolderNode>(true), false},
               {folder<SpellingFolderNode>(false), true},
               {folder<CompreFolderNode>(true), true}};
  for (const auto& each : cases) {
    // An empty reply leaves a leaf FolderNode or SpellingFolderNode unpopulated, so that a later
    // reply can still fill it. A SpellingFolderNode that is no leaf, and a CompreFolderNode even
    // as a leaf, accept it as their content.
    each.node->populate({});
    EXPECT_EQ(each.node->isPopulated(), each.populated) << each.node->toString();
  }
}

TEST_F(MenuNodesTest, OnlyTheYearsThatTheStudentMayOpenAreThere) {
  // The permitted ids are texts, but a row may carry its id as a number or a text: 12 and "14"
  // both match, 13 is dropped.
  root->restrictNodes({"12", "14"});
  root->populate(json(
      R"([{"id": 12, "name": "Year 1"}, {"id": 13, "name": "Year 2"}, {"id": "14", "name": "Year 3"}])"));
  EXPECT_THAT(titles(*root), ElementsAre("Year 1", "Year 3"));
}

TEST_F(MenuNodesTest, AfterAReturnKnownChildrenKeepTheirPlaceAndLostOnesGo) {
  root->populate(json(R"([{"id": 1, "name": "A"}, {"id": 2, "name": "B"}, {"id": 3, "name": "C"}])"));
  // The reference keeps the node alive on its own, whatever the root does with its children.
  const stage::Ref<DataMenuNode> old = root->childNodes()[2];
  old->populate(json(R"([{"id": 9, "name": "Spelling"}])"));
  root->clearPopulatedData();
  // Clearing reaches down the tree: this child was filled by its own reply and is unpopulated
  // after the root is cleared.
  EXPECT_FALSE(old->isPopulated());
  // The old order wins over that of the reply: 1 and 3 stay in their places with new titles, 2 is
  // missing and goes, and 4 is new and comes last.
  root->populate(json(R"([{"id": 3, "name": "C2"}, {"id": 4, "name": "D"}, {"id": 1, "name": "A2"}])"));
  EXPECT_THAT(titles(*root), ElementsAre("A2", "C2", "D"));
}

TEST_F(MenuNodesTest, AfterAReturnKnownFoldersAreShownAtOnceButNoExercises) {
  const stage::Ref<DataMenuNode> term = folder<SpellingFolderNode>(false);
  const stage::Ref<DataMenuNode> games = folder<SpellingFolderNode>(true);
  for (const auto& node : {term, games}) {
    EXPECT_FALSE(node->isShowable());
    node->populate(json(R"([{"id": 1, "name": "One", "subject": "spelling"}])"));
    EXPECT_TRUE(node->isShowable());
    node->clearPopulatedData();
  }
  // Both nodes have been filled and cleared in the same way. The folder can still show the
  // children it knows, while the leaf has to wait for a new reply.
  EXPECT_TRUE(term->isShowable());
  EXPECT_FALSE(games->isShowable()) << "they can't be started yet";
}

TEST_F(MenuNodesTest, AChildThatIsStillTheSameStaysWithAllThatItKnows) {
  const stage::Value lists = json(R"([{"id": 1, "name": "ai", "menuable_type": "SpellingList",
                                       "menuable_id": 501}])");
  const stage::Ref<DataMenuNode> term = folder<SpellingFolderNode>(false);
  term->populate(lists);
  const stage::Ref<DataMenuNode> shown = term->childNodes()[0];
  term->clearPopulatedData();
  // The child gets its reply between the clearing and the reply of its folder. The folder must
  // then keep the same object, or the games just received would be lost.
  shown->populate(json(R"([{"id": 9, "name": "Games", "leaf": true}])"));
  term->populate(lists);
  EXPECT_EQ(term->childNodes()[0], shown) << "its reply came before that of its folder";
  EXPECT_TRUE(shown->isPopulated());

  term->clearPopulatedData();
  // The id is still 1, but the list behind it is now 502. Keeping the old child unchanged would
  // open list 501.
  term->populate(json(R"([{"id": 1, "name": "ai", "menuable_type": "SpellingList", "menuable_id": 502}])"));
  EXPECT_EQ(dynamic_cast<SpellingListFolderNode&>(*term->childNodes()[0]).spellingListId(), 502);
}

TEST_F(MenuNodesTest, WhatTheMenuHasDroppedStillKnowsTheMenu) {
  stage::Ref<DataMenuNode> year = folder<SpellingFolderNode>(false);
  year->populate(json(R"([{"id": 3, "name": "Sounds"}])"));
  const stage::Ref<DataMenuNode> child = year->childNodes()[0];
  // This drops the last reference to the folder between the child and the root. The child then
  // names the root as its parent and can still send requests through it.
  year = nullptr;
  EXPECT_EQ(child->parent(), root);
  // Filling the folder has sent requests of its own, which are thrown away here.
  takeAsked();
  child->requestNodeMenuData();
  EXPECT_THAT(takeAsked(), ElementsAre("data Sounds"));
  // With the root gone too, a request has nowhere to go. It must pass quietly, and the parent
  // becomes null.
  root = nullptr;
  child->requestNodeMenuData();
  EXPECT_EQ(child->parent(), nullptr);
}

TEST_F(MenuNodesTest, ScoresFindTheirChildByPlaceExerciseOrGame) {
  const auto rows = json(R"([{"id": 1, "name": "a", "subject": "quartz_grammar", "exe_id": 5, "game_id": 101},
                        {"id": 2, "name": "b", "subject": "quartz_grammar", "exe_id":"7", "game_id": 102}])");
  // The first row is worth 70 by its score and also by 140 / 2. The second repeats id 1 and must
  // not replace it. The third fits the first child by exe_id and game_id but has no id of its own,
  // and that child stays at 0.
  const auto scores =
      json(R"([{"id": 1, "exe_id": 7, "game_id": 102, "score": 70, "latest_total_percent": 140,
                                "complete": 2},
                               {"id": 1, "exe_id": 99, "game_id": 99, "score": 99},
                               {"exe_id": 5, "game_id": 101, "score": 50}])");
  // The first folder is no leaf and matches by id, so the row with id 1 goes to its first child.
  // The two leaves match by exercise or game, so the same row goes to the second child, with
  // exe_id 7 and game_id 102.
  const struct {
    stage::Ref<DataMenuNode> node;
    int first, second;
  } cases[] = {{folder<CompreFolderNode>(false), 70, 0},
               {folder<CompreFolderNode>(true), 0, 70},
               {stage::make<SpellingListFolderNode>("7", "List", root, root, true, 501), 0, 70}};
  for (const auto& each : cases) {
    each.node->populate(rows);
    each.node->populateScores(scores);
    EXPECT_EQ(each.node->childNodes()[0]->awardPercent(), each.first) << each.node->toString();
    EXPECT_EQ(each.node->childNodes()[1]->awardPercent(), each.second) << each.node->toString();
  }
}

TEST_F(MenuNodesTest, PercentagesAreCutAndNeverDividedByNothing) {
  const struct {
    const char* row;
    int progress, award;
  } cases[] = {
      {R"({"id": 1, "complete": 1, "out_of": 3, "latest_total_percent": 85})", 33, 85},
      {R"({"id": 1, "complete": 29, "out_of": 100, "latest_total_percent": 100})", 28, 3},
      {R"({"id": 1, "complete": 0, "out_of": 0, "latest_total_percent": 0})", 0, 0},
      {R"({"id": 1, "complete": 5, "out_of": 0, "latest_total_percent": null})", 0, 0},
  };
  for (const auto& each : cases) {
    const auto node = folder<FolderNode>(false);
    node->populateScore(json(each.row));
    EXPECT_EQ(node->progressPercent(), each.progress) << each.row;
    EXPECT_EQ(node->awardPercent(), each.award) << each.row;
  }
}

TEST_F(MenuNodesTest, WhoWaitsForScoresIsToldOnceAndNeverAfterItsEnd) {
  const auto node = folder<FolderNode>(false);
  const auto owner = stage::make<ArcadeNode>(root);
  stage::Ref<ArcadeNode> gone = stage::make<ArcadeNode>(root);
  std::vector<std::string> told;
  const auto waiter = [&](ArcadeNode* whose, const char* name) {
    // The listener is tied to a node, and its call depends on that node still being alive.
    node->waitTillScoreIsPopulated({whose, [&told, name](const DataMenuNode& scored) {
                                      told.push_back(name + std::to_string(scored.progressPercent()));
                                    }});
  };
  waiter(owner, "early ");
  waiter(gone, "gone ");
  gone = nullptr;
  // A score row without an id is not taken, so the waiters go on waiting.
  node->populateScore(json(R"({"complete": 1, "out_of": 2})"));
  EXPECT_THAT(told, IsEmpty());
  node->populateScore(json(R"({"id": 1, "complete": 1, "out_of": 2})"));
  // The first waiter was told 50 and hears nothing of this second score. A waiter who comes
  // afterwards is told the current 100 at once.
  node->populateScore(json(R"({"id": 1, "complete": 2, "out_of": 2})"));
  waiter(owner, "late ");
  EXPECT_THAT(told, ElementsAre("early 50", "late 100"));
}

TEST_F(MenuNodesTest, TheSubjectSaysWhatAnExerciseIsStartedWith) {
  const struct {
    const char* subject;
    const char* appSubject;
    int list;
    const char* resource;
    // True where an unknown subject must leave a report. The exe_id 812 goes to the list id for
    // spelling and, as text, to the resource id for a quartz subject; plain comprehension uses
    // neither.
    bool reported;
  } cases[] = {
      {"student_custom_spelling", "Spelling", 812, "", false},
      {"quartz_writing", "WritingQuartz", 0, "812", false},
      {"comprehension", "Comprehension", 0, "", false},
      {"cooking", "", 0, "", true},
  };
  for (const auto& each : cases) {
    const ExerciseLaunchInfoObject info(
        stage::Record{{"subject", each.subject}, {"exe_id", 812}, {"game_id", 101}});
    EXPECT_EQ(info.subject, each.appSubject);
    EXPECT_EQ(info.spellingListId, each.list) << each.subject;
    EXPECT_EQ(info.compreResourceId, each.resource) << each.subject;
    // Taking the reports out lets each case be judged only by its own.
    EXPECT_EQ(!std::exchange(reports, {}).empty(), each.reported) << each.subject;
  }
}

TEST_F(MenuNodesTest, AnExerciseTellsItsDescriptionWhicheverComesFirst) {
  const auto exercise = stage::make<CompreExerciseNode>(
      json(R"({"id": 1, "name": "Whales", "subject": "quartz_comprehension", "exe_id": 5})"), root, root);
  std::vector<std::string> told;
  const QuartzExerciseNode::QuartzListener listener(root.get(), [&](const QuartzExerciseNode& node) {
    told.push_back(node.description() + "/" + dynamic_cast<const CompreExerciseNode&>(node).image());
  });
  // One wait begins before the data and one after it, and both must be told exactly once.
  exercise->waitTillQuartzIsPopulated(listener);
  exercise->populateQuartzData(
      json(R"({"description": "Big.", "extract": {"image": "Blue-Whale!\n", "genre": "Fact"}})"));
  exercise->waitTillQuartzIsPopulated(listener);
  EXPECT_THAT(told, ElementsAre("Big./blue-whale", "Big./blue-whale"));
  EXPECT_EQ(exercise->genre(), "Fact");

  exercise->clearPopulatedData();
  EXPECT_FALSE(exercise->exerciseLaunchInfo());
  // After clearing there is no description to tell, so this wait stays open and the count remains
  // 2.
  exercise->waitTillQuartzIsPopulated(listener);
  EXPECT_EQ(told.size(), 2u);
}

}  // namespace
}  // namespace launcher
