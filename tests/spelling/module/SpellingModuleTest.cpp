#include "common/records/DownloadedAssetsVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/SharedExerciseResultsVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/events/ExerciseEvent.h"
#include "spelling/Lesson.h"
#include "spelling/RightMoves.h"
#include "spelling/games/SpellingExerciseShell.h"

namespace spelling {
namespace {

using common::PopupConsts;
using testing::ElementsAre;
using testing::IsEmpty;
using F = SpellingModuleFacade;

constexpr const char* OK = "OkBtnAsset";

TEST_F(Lesson, AListOfTheSchoolIsLoadedWithItsSounds) {
  begin(103);
  EXPECT_EQ(exercise.number_of_questions, 10u);
  EXPECT_EQ(exercise.questionsArray.size(), 10u);
  EXPECT_TRUE(common::DownloadedAssetsVO::getInstance().retrieveSound(exercise.currentCorrectAnswer));
  EXPECT_TRUE(sees("BackBtn"));
  EXPECT_FALSE(sees("CancelButton"));
}

TEST_F(Lesson, OnlyWhatWillBeAskedIsLoaded) {
  std::string words = R"([{"word": "zoo"})";
  for (char letter = 'a'; letter <= 'z'; ++letter) words += std::string(R"(, {"word": "b)") + letter + "g\"}";
  begin(103, words + "]");
  EXPECT_EQ(exercise.questionsArray.size(), 27u);
  EXPECT_EQ(std::count_if(exercise.questionsArray.begin(), exercise.questionsArray.end(),
                          [](const auto& question) {
                            return common::DownloadedAssetsVO::getInstance().retrieveSound(question.word);
                          }),
            10);
}

TEST_F(Lesson, TheListIsFittedToTheGame) {
  const auto questionsOf = [this](int gameId) {
    const stage::Ref<stage::DisplayObject> before(module->curView());
    open(gameId, R"([{"word": "hat"}, {"word": "I"}, {"word": "Bag", "sentence": "My bag."},
                     {"word": "extraordinarily long words"}])");
    EXPECT_TRUE(await([&] { return module->curView() && module->curView() != before.get(); }));
    std::string text;
    for (const auto& question : exercise.questionsArray)
      text += question.word + ":" + question.sentence + " ";
    return text;
  };
  EXPECT_EQ(questionsOf(102), "Bag:My bag. extraordinarily long words: hat: I: ");
  EXPECT_THAT(questionsOf(107), testing::AnyOf("hat: Bag:My bag. ", "Bag:My bag. hat: "));
  EXPECT_THAT(questionsOf(113),
              testing::AllOf(testing::HasSubstr("hat:hat "), testing::HasSubstr("Bag:My bag. ")));
}

TEST_F(Lesson, TheCountersHaveRoomForTwoDigitsOnEveryScreen) {
  exercise.correctCount = exercise.wrongCount = 88;
  for (const double scale : {0.948, 1.0, 1.1, 1.406, 1.5}) {
    common::QMStaticVars::setScaleAmount(scale);
    const auto toolbar = stage::make<SpellingToolbarView>();
    toolbar->setFlashVarsVO(common::FlashVarsVO::getInstance());
    toolbar->setupMe();
    toolbar->updateToolbar();
    for (const auto* text : driver::shown<common::FteTextComponent>(*toolbar))
      EXPECT_FALSE(text->isCut()) << text->text() << " at " << scale;
    toolbar->clearViewData();
  }
}

TEST_F(Lesson, AnExerciseWithoutQuestionsOrGameIsLeft) {
  constexpr int NO_GAME = 999;
  const struct {
    int game;
    const char* words;
  } cases[] = {{103, "[]"}, {103, R"([{"word": " "}])"}, {103, "no list"}, {NO_GAME, R"([{"word": "hat"}])"}};
  for (const auto& [game, words] : cases) {
    SCOPED_TRACE(std::to_string(game) + words);
    steer("POST", "/rules",
          R"({"match": "GET /api/tablet/v1/spelling_lists", "do": {"status": 500}, "times": 0})");
    open(103, words);
    exercise.spellingGameId = game;
    ASSERT_TRUE(await([this] { return sees(OK); }));
    EXPECT_EQ(module->curPopupMsg(), PopupConsts::EXERCISE_MENU_LOAD_QUESTIONS_DATA_ERROR);
    user.click(OK);
    user.wait(500);
    EXPECT_THAT(asked, ElementsAre(F::EXIT_MODULE));
    asked.clear();
  }
}

TEST_F(Lesson, TokensOnlyGoToSafeServers) {
  for (const char* address :
       {"http://school.example", "http://127.0.0.1:80@school.example", "ftp://127.0.0.1", ""}) {
    module->initFromBrowserPreloader(stage::Record{{"id", 1}, {"mainURL", address}});
    EXPECT_EQ(common::QMRequestConsts::QM_CURRENT_SERVER, school->address());
  }
}

TEST_F(Lesson, ATapThatWasMeantForOkIsNoAnswer) {
  begin(103);
  const auto& questions = exercise.questionsArray;
  const std::string wrong = questions[exercise.currentCorrectAnswer == questions[0].word].word;
  dynamic_cast<SpellingExerciseShell&>(*module->curView()).showInfoPopup();
  ASSERT_TRUE(sees(OK));
  ASSERT_TRUE(await([this] { return !sees(OK); })) << "the voice closes it";
  user.click(wrong);
  EXPECT_EQ(exercise.wrongCount, 0);
  user.wait(600);
  user.click(wrong);
  EXPECT_EQ(exercise.wrongCount, 1);
}

TEST_F(Lesson, TheResultsComeWhenTheStudentStays) {
  begin(103, R"([{"word": "cat"}])");
  bool hasEnded = false;
  module->curView()->addEventListener(common::ExerciseEvent::SHOW_RESULTS, module.get(),
                                      [&] { hasEnded = true; });
  user.click("cat");
  user.wait(1500);
  user.click("BackBtn");
  user.wait(5000);
  EXPECT_FALSE(hasEnded) << "the news of the saving would take the question's place";
  user.click("NoBtnAsset");
  user.wait(100);
  EXPECT_TRUE(hasEnded);
}

TEST_F(Lesson, WhoLeavesWhileTheResultIsSavedIsNotToldThatItIsLost) {
  begin(103, R"([{"word": "cat"}])");
  mvc::Facade::core(F::KEY)->sendNotification(F::EXERCISE_TOOLBAR_COMPLETE);
  module->curExerciseToolbarView()->dispatchEvent(stage::Event(SpellingToolbarView::EXIT_EXERCISE, true));
  EXPECT_THAT(asked, ElementsAre(F::EXIT_MODULE));
}

TEST_F(Lesson, AfterAnHourItStandsStillUntilTheStudentIsThere) {
  constexpr int HOUR = 3600;
  begin(113, R"([{"word": "cat"}])");
  user.wait(HOUR * 1000.0 + 500);
  ASSERT_EQ(module->curPopupMsg(), PopupConsts::EXERCISE_TIMEOUT_QUERY);
  user.wait(5000);
  typeAnswer(user, "dog");
  user.click("YesBtnAsset");
  user.wait(2000);
  typeAnswer(user, "cat");
  user.wait(1000);
  user.key(stage::keys::RETURN);
  EXPECT_EQ(exercise.correctCount, 1);
  EXPECT_NEAR(exercise.totalSeconds, HOUR + 3, 1);
}

TEST_F(Lesson, CancelEndsTheLoading) {
  open(103);
  // Turn by turn, as time waits for the sounds.
  for (int turns = 0; turns < 1'000'000 && !sees("CancelButton"); ++turns) runtime.turn();
  ASSERT_TRUE(sees("CancelButton"));
  const stage::Rectangle box = user.find("CancelButton")->bounds(runtime.stage());
  user.moveTo({box.x + box.width / 2, box.y + box.height / 2});
  user.press();
  user.release();
  EXPECT_THAT(asked, ElementsAre(F::EXIT_MODULE));
  user.wait(3000);
  EXPECT_EQ(module->curView(), nullptr);
}

TEST_F(Lesson, AResultIsSavedWhenTheNetworkIsBack) {
  begin(103);
  const std::string first = exercise.currentCorrectAnswer;
  for (int i = 0; i < 9; ++i) {
    user.click(exercise.currentCorrectAnswer);
    user.wait(1200);
  }
  steer("POST", "/rules", R"({"match": "POST /api/tablet/v1/accomplishments", "do": "drop", "times": 0})");
  user.click(exercise.currentCorrectAnswer);
  ASSERT_TRUE(await([this] { return sees("RetryBtnAsset"); }));
  EXPECT_THAT(asked, IsEmpty());
  steer("DELETE", "/rules");
  user.click("RetryBtnAsset");
  ASSERT_TRUE(await([this] { return !asked.empty(); }));
  EXPECT_THAT(asked, ElementsAre(F::LOAD_EXERCISE_RESULTS_MODULE));
  EXPECT_EQ(common::SharedExerciseResultsVO::getInstance().accuracy, 100);
  EXPECT_GE(common::SharedExerciseResultsVO::getInstance().totalSeconds, 10);
}

TEST_F(Lesson, TheScoreOfAnOwnListOutlivesAnErrorOfTheSchool) {
  const auto rule = [](const std::string& deed) {
    steer("POST", "/rules",
          R"({"match": "POST /cs_api/spelling_list_scores", "do": )" + deed + R"(, "times": 0})");
  };
  rule(R"({"status": 500})");
  begin(103, R"([{"word": "cat", "sentence": "A cat."}, {"word": "dog", "sentence": "A dog."}])");
  user.click(exercise.currentCorrectAnswer);
  user.wait(1200);
  user.click(exercise.currentCorrectAnswer);
  ASSERT_TRUE(await([this] { return sees("RetryBtnAsset"); }));
  steer("DELETE", "/rules");
  rule(R"({"reply": "{\"accuracy\": 100, \"trophy\": \"trophyGold\"}"})");
  user.click("RetryBtnAsset");
  ASSERT_TRUE(await([this] { return !asked.empty(); }));
  EXPECT_THAT(asked, ElementsAre(F::LOAD_EXERCISE_RESULTS_MODULE));
  EXPECT_GE(common::SharedExerciseResultsVO::getInstance().totalSeconds, 1);
}

}  // namespace
}  // namespace spelling
