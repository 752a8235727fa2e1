#include "spelling/Lesson.h"
#include "spelling/RightMoves.h"

namespace spelling {
namespace {

class WordBuilders : public Lesson {
 protected:
  static constexpr const char* WORDS = R"([{"word": "add", "sentence": "I add it."}])";
};

TEST_F(WordBuilders, ALetterFitsEveryPlaceWhereTheWordHasIt) {
  begin(108, WORDS);
  user.wait(2500);
  tapCard(user, false);
  tapCard(user, false);
  EXPECT_EQ(exercise.wrongCount, 1);
  // Both cards shake, and take no taps meanwhile.
  user.wait(1000);
  for (int i = 0; i < 3; ++i) {
    tapCard(user);
    user.wait(1100);
  }
  EXPECT_EQ(exercise.correctCount, 0);
  EXPECT_THAT(exercise.generateReportStr(),
              testing::ContainsRegex("Asked for: add ; Response: [ad], [ad], \n"));
}

TEST_F(WordBuilders, APlaceCountsOnlyForALetterThatIsShown) {
  begin(108, R"([{"word": "planet", "sentence": "It is a planet."}])");
  user.wait(2500);
  tapCard(user);
  tapCard(user, false);
  EXPECT_EQ(exercise.wrongCount, 0);
  user.wait(1100);
  tapCard(user, false);
  EXPECT_EQ(exercise.wrongCount, 1);
}

TEST_F(WordBuilders, AKeyThatIsTappedTwiceOrHeldIsNoError) {
  begin(109, WORDS);
  user.type("aaa");
  EXPECT_EQ(exercise.wrongCount, 0);
  user.wait(800);
  user.type("a");
  EXPECT_EQ(exercise.wrongCount, 1);
  user.type("dd");
  EXPECT_EQ(exercise.wrongCount, 1);
  EXPECT_THAT(exercise.generateReportStr(), testing::EndsWith("Response: aa_, \n"));
}

TEST_F(WordBuilders, EachStatueTakesItsOwnLetterOnly) {
  begin(109, WORDS);
  user.type("d");
  EXPECT_EQ(exercise.wrongCount, 1);
  user.type("A");
  user.click("Totem2");
  user.type("dad");
  EXPECT_THAT(exercise.generateReportStr(), testing::EndsWith("Asked for: add ; Response: d__, A__, \n"));
}

TEST_F(WordBuilders, AStatueShowsWhatCannotBeTyped) {
  begin(109, R"([{"word": "a é b"}])");
  user.type("ab");
  EXPECT_EQ(exercise.correctCount, 1);
}

TEST_F(WordBuilders, APopupClosesTheKeyboardOnlyForAWhile) {
  begin(109, WORDS);
  user.type("a");
  user.click("InfoBtn");
  user.type("d");
  user.click("OkBtnAsset");
  user.type("d");
  EXPECT_EQ(exercise.correctCount, 0);
  user.type("d");
  EXPECT_EQ(exercise.correctCount, 1);
}

}  // namespace
}  // namespace spelling
