#include "spelling/Lesson.h"
#include "stage/input/Keys.h"

namespace spelling {
namespace {

class SpellThisWord : public Lesson {
 protected:
  // Until the bubble is open.
  void awaitBubble() { user.wait(4000); }
  void pressReturn() { user.key(stage::keys::RETURN); }
  int answered() const { return exercise.correctCount + exercise.wrongCount; }
};

constexpr const char* WORDS =
    R"([{"word": "cat", "sentence": "My cat naps."}, {"word": "Sam", "sentence": "Sam lost it."},
                                  {"word": "don't", "sentence": "I don't know."}])";

TEST_F(SpellThisWord, EachWordHasOneTry) {
  begin(111, WORDS);
  user.type("x");
  pressReturn();
  EXPECT_EQ(answered(), 0);
  awaitBubble();
  user.type(" ");
  pressReturn();
  EXPECT_EQ(answered(), 0);
  EXPECT_FALSE(module->isPlaying()) << "it waits for the child anyway";
  const std::string word = exercise.currentCorrectAnswer;
  user.type("nonsense ");
  pressReturn();
  EXPECT_EQ(exercise.wrongCount, 1);
  EXPECT_TRUE(sees("CompreMarkIncorrect")) << "only its colour tells which of the two words is wrong";
  user.type("more");
  // A second press doesn't hide what was right.
  pressReturn();
  EXPECT_EQ(exercise.currentQuestionIndex, 0);
  user.wait(500);
  pressReturn();
  EXPECT_EQ(exercise.currentQuestionIndex, 1);

  for (int i = 0; i < 2; ++i) {
    awaitBubble();
    user.type(exercise.currentCorrectAnswer);
    pressReturn();
  }
  EXPECT_EQ(exercise.correctCount, 2);
  EXPECT_EQ(exercise.wrongCount, 1);
  EXPECT_THAT(exercise.generateReportStr(),
              testing::EndsWith("Asked for: " + word + " ; Response: nonsense, \n"));
}

// Of the last word one knows before it is heard which it is.
TEST_F(SpellThisWord, HalfAWordIsNoAnswer) {
  begin(111, R"([{"word": "cat", "sentence": "My cat naps."}, {"word": "dog", "sentence": "My dog naps."}])");
  awaitBubble();
  user.type(exercise.currentCorrectAnswer);
  pressReturn();
  user.wait(1000);
  const std::string last = exercise.currentCorrectAnswer;
  user.type(last.substr(0, 1));
  awaitBubble();
  user.type(last.substr(1));
  pressReturn();
  EXPECT_EQ(answered(), 1);
  user.type(last);
  pressReturn();
  EXPECT_EQ(exercise.correctCount, 2);
}

TEST_F(SpellThisWord, NoKeyCountsUnderAPopup) {
  begin(111, WORDS);
  awaitBubble();
  const std::string word = exercise.currentCorrectAnswer;
  user.type(word.substr(0, 1));
  for (const auto& [opener, closer] :
       {std::pair("InfoBtn", "OkBtnAsset"), std::pair("BackBtn", "NoBtnAsset")}) {
    user.click(opener);
    user.type("x");
    pressReturn();
    EXPECT_EQ(answered(), 0);
    user.click(closer);
    user.wait(20);
  }
  user.type(word.substr(1));
  pressReturn();
  EXPECT_EQ(exercise.correctCount, 1);
}

}  // namespace
}  // namespace spelling
