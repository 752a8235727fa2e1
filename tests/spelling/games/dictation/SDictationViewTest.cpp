#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/text/FteInputTextComponent.h"
#include "spelling/Lesson.h"
#include "spelling/RightMoves.h"
#include "stage/input/Keys.h"

namespace spelling {
namespace {

class Dictation : public Lesson {
 protected:
  void pressReturn() { user.key(stage::keys::RETURN); }
};

TEST_F(Dictation, CapitalsAndStopsCount) {
  begin(113, R"([{"word": "cat", "sentence": "My cat naps."}, {"word": "cat", "sentence": "My cat naps."},
                 {"word": "cat", "sentence": "My cat naps."}])");
  for (const char* text : {"my cat naps.", "My cat naps", " My cat naps. "}) {
    pressReturn();
    user.type(text);
    const int wrongBefore = exercise.wrongCount;
    pressReturn();
    EXPECT_TRUE(sees("ContinueButton"));
    // Colour alone tells some children nothing.
    const bool isRight = exercise.wrongCount == wrongBefore;
    EXPECT_EQ(sees("CompreMarkCorrect"), isRight);
    EXPECT_EQ(sees("CompreMarkIncorrect"), !isRight);
    user.wait(100);
    user.click("ContinueButton");
    EXPECT_FALSE(sees("CompreMarkCorrect") || sees("CompreMarkIncorrect"));
  }
  EXPECT_EQ(exercise.wrongCount, 2);
  EXPECT_EQ(exercise.correctCount, 1);
  EXPECT_THAT(exercise.generateReportStr(),
              testing::EndsWith("\nAsked for: My cat naps. ; Response: my cat naps., \n"
                                "Asked for: My cat naps. ; Response: My cat naps, \n"));
}

TEST_F(Dictation, AMarkedAnswerStaysAsItIsAfterAPopup) {
  begin(113, R"([{"word": "cat", "sentence": "My cat naps."}, {"word": "dog"}])");
  user.type("x");
  pressReturn();
  user.click("InfoBtn");
  user.wait(500);
  user.click("OkBtnAsset");
  user.click({700, 110});
  user.type("y");
  EXPECT_EQ(exercise.currentQuestionIndex, 0);
  pressReturn();
  EXPECT_EQ(exercise.currentQuestionIndex, 1);
  EXPECT_EQ(exercise.wrongCount, 1);
}

TEST_F(Dictation, OnlyWhatWasTypedTooEarlyIsNotMissing) {
  struct Case {
    const char* early;
    const char* answer;
    bool isMarked;
  };
  constexpr const char* WHOLE = "My cat naps.";
  begin(113, R"([{"word": "cat", "sentence": "My cat naps."}, {"word": "cat", "sentence": "My cat naps."},
                 {"word": "cat", "sentence": "My cat naps."}, {"word": "cat", "sentence": "My cat naps."},
                 {"word": "cat", "sentence": "My cat naps."}])");
  for (const Case& each : {Case{"", WHOLE, true},
                           {"My ", "cat naps.", false},
                           {"My", " cat naps.", false},
                           {"A ", "cat naps.", true},
                           {"My ", "Oh, My cat naps.", true}}) {
    user.type(each.early);
    pressReturn();
    user.type(each.answer);
    pressReturn();
    EXPECT_EQ(sees("ContinueButton"), each.isMarked) << each.early << "|" << each.answer;
    if (!each.isMarked) {
      user.type(WHOLE);
      pressReturn();
    }
    user.wait(600);
  }
  EXPECT_EQ(exercise.wrongCount, 2);
}

TEST_F(Dictation, TheTextStaysInItsBubble) {
  begin(113, R"([{"word": "cat", "sentence": "My cat naps."}])");
  for (int i = 0; i < 30; ++i) user.type("some words ");
  const auto* bubble = driver::shown<common::StaticSpriteComponent>(ground(user)).front();
  const auto* line = driver::shown<common::FteInputTextComponent>(ground(user)).front();
  const double end = line->toStage({0, line->contentHeight()}).y;
  EXPECT_LT(end, bubble->bounds(runtime.stage()).bottom());
  EXPECT_THAT(line->text(), testing::StartsWith("some words some words some words some"));
}

}  // namespace
}  // namespace spelling
