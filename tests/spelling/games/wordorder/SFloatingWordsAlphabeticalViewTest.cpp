#include "child/driver/Shown.h"
#include "spelling/Lesson.h"
#include "spelling/games/WordCarrierComponent.h"

namespace spelling {
namespace {

class WordOrder : public Lesson {
 protected:
  WordCarrierComponent* carrierOf(const std::string& word) {
    for (WordCarrierComponent* carrier : driver::shown<WordCarrierComponent>(runtime.stage()))
      if (carrier->word() == word) return carrier;
    throw std::runtime_error("no " + word);
  }
  // Apart from each other, and from now on in their places.
  void spread(const std::vector<std::string>& words) {
    double x = 200;
    for (const std::string& word : words) carrierOf(word)->setPosition({std::exchange(x, x + 300), 200});
  }
};

TEST_F(WordOrder, TheWordsAreTappedInAlphabeticalOrder) {
  begin(102, R"([{"word": "hat"}, {"word": "Bag"}, {"word": "cat"}])");
  spread({"hat", "Bag", "cat"});
  user.click("hat");
  user.click("hat");
  EXPECT_EQ(exercise.wrongCount, 1);
  for (const char* word : {"Bag", "cat", "hat"}) user.click(word);
  EXPECT_EQ(exercise.correctCount, 2);
  EXPECT_EQ(exercise.wrongCount, 1);
  EXPECT_THAT(exercise.generateReportStr(), testing::EndsWith("\n\nCorrect Order: Bag, cat, hat, \n"
                                                              "Asked for: Bag ; Response: hat, hat, \n"));
  // It has fallen out of the sky.
  user.wait(4000);
  EXPECT_GT(carrierOf("Bag")->y(), 768);
}

TEST_F(WordOrder, ASecondTapDoesNotHitTheOneBehind) {
  begin(102, R"([{"word": "bag"}, {"word": "cat"}, {"word": "hat"}])");
  carrierOf("cat")->setPosition({200, 200});
  for (const char* word : {"bag", "hat"}) carrierOf(word)->setPosition({600, 200});
  for (int taps = 0; taps < 2; ++taps) user.click(stage::Point{600, 300});
  EXPECT_EQ(exercise.correctCount, 1);
  EXPECT_EQ(exercise.wrongCount, 0);
  user.wait(500);
  user.click(stage::Point{600, 300});
  EXPECT_EQ(exercise.wrongCount, 1);
}

TEST_F(WordOrder, SmallAndCapitalLettersHaveNoOrder) {
  begin(102, R"([{"word": "may"}, {"word": "May"}])");
  spread({"may", "May"});
  user.click(exercise.questionsArray[1].word);
  user.click(exercise.questionsArray[0].word);
  EXPECT_EQ(exercise.correctCount, 2);
}

TEST_F(WordOrder, OfTwoThatOverlapTheNearerWordIsMeant) {
  begin(102, R"([{"word": "bag"}, {"word": "cat"}])");
  for (const double way : {-100.0, 100.0}) {
    carrierOf("bag")->setPosition({600, 200});
    carrierOf("cat")->setPosition({600 + way, 200});
    user.click(stage::Point{600 + way * 0.8, 300});
    EXPECT_EQ(exercise.wrongCount, 1);
    EXPECT_EQ(exercise.currentQuestionIndex, 0);
    // The other one doesn't hide that it was wrong.
    const stage::Container* sky = carrierOf("cat")->parent();
    EXPECT_GT(sky->childIndex(carrierOf("cat")), sky->childIndex(carrierOf("bag")));
    user.wait(200);
  }
  user.wait(1000);
  const stage::Container* sky = carrierOf("cat")->parent();
  EXPECT_LT(sky->childIndex(carrierOf("cat")), sky->childIndex(carrierOf("bag")));
  carrierOf("bag")->setPosition({600, 200});
  user.click(stage::Point{600, 300});
  EXPECT_EQ(exercise.currentQuestionIndex, 1);
}

}  // namespace
}  // namespace spelling
