#include "common/tools/events/ExerciseEvent.h"
#include "spelling/Ink.h"
#include "spelling/Lesson.h"
#include "spelling/games/SpellingExerciseShell.h"

namespace spelling {
namespace {

class WordMonster : public Lesson {
 protected:
  void drag(const std::string& word, const stage::Point& to) {
    const stage::Rectangle box = user.find(word)->bounds(runtime.stage());
    user.drag({box.x + box.width / 2, box.y + box.height / 2}, to);
  }
  void feed(const std::string& word) { drag(word, {1000, 400}); }
  double placeOf(const std::string& word) { return user.find(word)->bounds(runtime.stage()).y; }
};

TEST_F(WordMonster, EatsTheWordsInOrderAndGivesThemBack) {
  begin(101, R"([{"word": "hat"}, {"word": "Bag"}, {"word": "cat"}, {"word": "cat"}])");
  feed("cat");
  EXPECT_EQ(exercise.wrongCount, 1);
  drag("Bag", {700, 500});
  user.wait(1000);
  EXPECT_EQ(exercise.currentQuestionIndex, 0);
  for (const char* word : {"Bag", "cat", "cat", "hat"}) {
    feed(word);
    user.wait(1000);
  }
  EXPECT_EQ(exercise.correctCount, 3);
  user.wait(1000);
  EXPECT_LT(placeOf("Bag"), placeOf("cat"));
  EXPECT_EQ(placeOf("hat") - placeOf("Bag"), 120);

  const double place = placeOf("hat");
  feed("hat");
  user.wait(1000);
  EXPECT_EQ(placeOf("hat"), place);
  EXPECT_THAT(exercise.generateReportStr(), testing::EndsWith("\n\nCorrect Order: Bag, cat, cat, hat, \n"
                                                              "Asked for: Bag ; Response: cat, \n"));
}

TEST_F(WordMonster, OfTwoThatDifferInAMarkEitherMayComeFirst) {
  begin(101, R"([{"word": "its"}, {"word": "it's"}, {"word": "item"}])");
  feed("item");
  user.wait(1000);
  const std::string due = exercise.currentCorrectAnswer;
  for (const std::string& word : {std::string(due == "its" ? "it's" : "its"), due}) {
    feed(word);
    user.wait(1000);
  }
  EXPECT_EQ(exercise.correctCount, 3);
}

TEST_F(WordMonster, EatsBelowTheAlphabet) {
  begin(101, R"([{"word": "bag"}, {"word": "cat"}, {"word": "dog"}])");
  user.click("ABCBtn");
  for (const char* word : {"bag", "cat"}) {
    feed(word);
    user.wait(1000);
  }
  EXPECT_EQ(exercise.correctCount, 2);
}

TEST_F(WordMonster, APopupSendsADraggedWordHome) {
  begin(101, R"([{"word": "hat"}, {"word": "bag"}])");
  const double home = placeOf("hat");
  user.moveTo({350, home + 20});
  user.press();
  user.moveTo({1000, 400}, 300);
  dynamic_cast<SpellingExerciseShell*>(module->curView())->showInfoPopup();
  user.release();
  user.wait(1000);
  EXPECT_EQ(placeOf("hat"), home);
  EXPECT_EQ(exercise.wrongCount, 0);
}

TEST_F(WordMonster, ContinueCountsOnceAlsoAfterAPopup) {
  begin(101, R"([{"word": "bag"}])");
  int results = 0;
  module->curView()->addEventListener(common::ExerciseEvent::SHOW_RESULTS, module.get(), [&] { ++results; });
  feed("bag");
  user.wait(3000);
  auto& game = dynamic_cast<SpellingExerciseShell&>(*module->curView());
  user.click("PirateHatBtn");
  game.showInfoPopup();
  user.click("OkBtnAsset");
  user.wait(500);
  if (user.find("PirateHatBtn")) user.click("PirateHatBtn");
  user.wait(500);
  EXPECT_EQ(results, 1);
}

TEST_F(WordMonster, NoWordTouchesTheOneBelow) {
  begin(101, R"([{"word": "happy"}, {"word": "jelly"}])");
  const auto [top, bottom] = inkedRows(*user.find("happy"));
  EXPECT_LT(bottom - top + 1, std::abs(placeOf("happy") - placeOf("jelly")));
}

}  // namespace
}  // namespace spelling
