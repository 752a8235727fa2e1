#include "spelling/Lesson.h"
#include "spelling/RightMoves.h"

namespace spelling {
namespace {

constexpr const char* WORDS =
    R"([{"word": "cat", "sentence": "My cat naps."}, {"word": "hat", "sentence": "A red hat."},
                                  {"word": "bag", "sentence": "Is this your bag?"}])";

class StaticWords : public Lesson {
 protected:
  std::string wrongWord() const { return exercise.currentCorrectAnswer == "cat" ? "hat" : "cat"; }
};

TEST_F(StaticWords, AQuestionCountsOnceWhateverIsTapped) {
  begin(103, WORDS);
  const std::string word = exercise.currentCorrectAnswer;
  const std::string wrong = wrongWord();
  user.click(wrong);
  user.click(wrong);
  EXPECT_EQ(exercise.wrongCount, 1);
  user.click(word);
  EXPECT_EQ(exercise.correctCount, 0);

  // It is answered: until the next question nothing counts.
  user.wait(300);
  user.click(wrong);
  EXPECT_EQ(exercise.currentQuestionIndex, 0);
  user.wait(1000);
  EXPECT_EQ(exercise.currentQuestionIndex, 1);
  user.click(exercise.currentCorrectAnswer);
  EXPECT_EQ(exercise.correctCount, 1);
  EXPECT_EQ(exercise.wrongCount, 1);
  EXPECT_THAT(exercise.generateReportStr(),
              testing::EndsWith("\nAsked for: " + word + " ; Response: " + wrong + ", " + wrong + ", \n"));
}

TEST_F(StaticWords, AVeryLongWordLeavesTheOthersLarge) {
  begin(103, R"([{"word": "cat"}, {"word": "antidisestablishmentarianism"}])");
  const auto* small = driver::shown<common::FteTextComponent>(
      seen<WordCarrierComponent>(user, "antidisestablishmentarianism"))[0];
  const auto* large = driver::shown<common::FteTextComponent>(seen<WordCarrierComponent>(user, "cat"))[0];
  EXPECT_LT(small->contentWidthOfWidestLine(), 175);
  EXPECT_GT(large->height(), 1.5 * small->height());
}

TEST_F(StaticWords, TheSentenceGoesWithItsQuestion) {
  begin(103, WORDS);
  user.click("SentenceBtn");
  EXPECT_TRUE(sees("SentencePopup"));
  user.click(exercise.currentCorrectAnswer);
  user.wait(1100);
  ASSERT_EQ(exercise.currentQuestionIndex, 1);
  EXPECT_FALSE(sees("SentencePopup"));
}

TEST_F(StaticWords, APopupHoldsTheNextQuestionAndTheClock) {
  begin(103, WORDS);
  user.wait(2000);
  user.click(exercise.currentCorrectAnswer);
  user.click("InfoBtn");
  user.wait(1500);
  ASSERT_TRUE(sees("OkBtnAsset"));
  EXPECT_EQ(exercise.currentQuestionIndex, 0);
  user.click("OkBtnAsset");
  EXPECT_EQ(exercise.currentQuestionIndex, 1);

  // The voice has said it all, and closes the popup.
  user.click("InfoBtn");
  ASSERT_TRUE(await([this] { return !sees("OkBtnAsset"); }));
  user.wait(500);
  user.click(exercise.currentCorrectAnswer);
  user.wait(1100);
  user.click(exercise.currentCorrectAnswer);

  // The play is over, and the clock stands still also after a popup.
  user.click("InfoBtn");
  user.wait(500);
  user.click("OkBtnAsset");
  user.wait(2500);
  EXPECT_GE(exercise.totalSeconds, 3);
  EXPECT_LE(exercise.totalSeconds, 4);
}

TEST_F(StaticWords, WhoLeavesHearsNothingMore) {
  begin(103, WORDS);
  user.click(exercise.currentCorrectAnswer);
  module->clearCurViewAndMediatorData();
  user.wait(4000);
  EXPECT_EQ(exercise.currentQuestionIndex, 0);
  EXPECT_EQ(common::SoundManager::getInstance().vocalPlaylistLength(), 0u);
}

}  // namespace
}  // namespace spelling
