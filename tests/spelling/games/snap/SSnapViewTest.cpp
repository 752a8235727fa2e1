#include "spelling/games/snap/SSnapView.h"

#include "spelling/Lesson.h"
#include "spelling/RightMoves.h"

namespace spelling {
namespace {

class WordSnap : public Lesson {
 protected:
  bool isMatch() { return driver::shown<SSnapView>(runtime.stage()).front()->isMatch(); }
  bool awaitPair() {
    return await([this] { return sees("SnapButton"); });
  }
  bool awaitPairEnd() {
    return await([this] { return !sees("SnapButton"); });
  }
  void pressReturn() { user.key(stage::keys::RETURN); }
};

constexpr const char* WORDS =
    R"([{"word": "ant"}, {"word": "bag"}, {"word": "cat"}, {"word": "dog"}, {"word": "egg"}, {"word": "fox"}])";

TEST_F(WordSnap, AMatchIsCaughtOrEscapes) {
  begin(105, WORDS);
  pressReturn();
  EXPECT_EQ(exercise.wrongCount, 0);

  struct Case {
    bool isMatch;
    bool isSnapped;
    int right;
    int wrong;
    int nextQuestion;
  };
  for (const Case& each : {Case{false, true, 0, 1, 0}, Case{false, false, 0, 0, 0}, Case{true, true, 1, 0, 1},
                           Case{true, false, 0, 1, 1}}) {
    SCOPED_TRACE(each.isMatch);
    spelling::awaitPair(user, each.isMatch);
    const int right = exercise.correctCount;
    const int wrong = exercise.wrongCount;
    const int question = exercise.currentQuestionIndex;
    if (each.isSnapped) pressReturn();
    ASSERT_TRUE(awaitPairEnd());
    pressReturn();
    EXPECT_EQ(exercise.correctCount - right, each.right);
    EXPECT_EQ(exercise.wrongCount - wrong, each.wrong);
    awaitPair();
    EXPECT_EQ(exercise.currentQuestionIndex - question, each.nextQuestion);
  }
  EXPECT_THAT(exercise.generateReportStr(), testing::HasSubstr("\nMissed : "));
}

TEST_F(WordSnap, AtMostThreePairsComeWithoutAMatch) {
  begin(105, WORDS);
  for (int pairs = 0, sinceLastMatch = 0; pairs < 40 && !asked.size() && awaitPair(); ++pairs) {
    sinceLastMatch = isMatch() ? 0 : sinceLastMatch + 1;
    ASSERT_LE(sinceLastMatch, 3);
    awaitPairEnd();
  }
}

TEST_F(WordSnap, AfterAPopupThePairHasItsFullTime) {
  begin(105, R"([{"word": "cat"}])");
  awaitPair();
  user.wait(2000);
  user.click("InfoBtn");
  user.wait(1500);
  pressReturn();
  EXPECT_EQ(exercise.correctCount, 0) << "that was OK";
  user.wait(3500);
  EXPECT_EQ(exercise.wrongCount, 0);
  pressReturn();
  EXPECT_EQ(exercise.correctCount, 1);
}

TEST_F(WordSnap, NoPairEscapesWhoLooksAtAnotherWindow) {
  begin(105, R"([{"word": "cat"}])");
  awaitPair();
  EXPECT_TRUE(module->isPlaying()) << "the launcher asks, and then pauses it";
  mvc::Facade& core = *mvc::Facade::core(SpellingModuleFacade::KEY);
  core.sendNotification(SpellingModuleFacade::DEACTIVATE_APP);
  user.wait(10000);
  core.sendNotification(SpellingModuleFacade::REACTIVATE_APP);
  user.wait(2000);
  EXPECT_EQ(exercise.wrongCount, 0);
  pressReturn();
  EXPECT_EQ(exercise.correctCount, 1);
}

}  // namespace
}  // namespace spelling
