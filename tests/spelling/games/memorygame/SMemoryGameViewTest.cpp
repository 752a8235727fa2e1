#include "child/driver/Shown.h"
#include "spelling/Lesson.h"
#include "spelling/games/memorygame/CardComponent.h"

namespace spelling {
namespace {

class MemoryGame : public Lesson {
 protected:
  // "cat2": the second card with that word.
  CardComponent* card(const std::string& name) {
    int left = name.back() - '0';
    for (CardComponent* each : driver::shown<CardComponent>(runtime.stage()))
      if (each->word() == name.substr(0, name.size() - 1) && --left == 0) return each;
    throw std::runtime_error("no " + name);
  }
  void turn(const std::string& name, double wait = 400) {
    const stage::Rectangle box = card(name)->bounds(runtime.stage());
    user.click({box.x + box.width / 2, box.y + box.height / 2});
    user.wait(wait);
  }
  void tryCards(const std::string& first, const std::string& second) {
    turn(first);
    turn(second, 2500);
  }
};

constexpr const char* WORDS =
    R"([{"word": "ant"}, {"word": "bag"}, {"word": "cat"}, {"word": "dog"}, {"word": "egg"},
        {"word": "fox"}, {"word": "gym"}, {"word": "hat"}, {"word": "ink"}, {"word": "jam"}])";

TEST_F(MemoryGame, OnlyWhatCouldBeKnownIsAnError) {
  begin(104, WORDS);
  tryCards("ant1", "bag1");
  tryCards("cat1", "dog1");
  EXPECT_EQ(exercise.wrongCount, 0);
  // The second card was seen before.
  tryCards("egg1", "ant1");
  EXPECT_EQ(exercise.wrongCount, 1);
  // The pair of the first one was.
  tryCards("bag2", "fox1");
  EXPECT_EQ(exercise.wrongCount, 2);
  // A first card seen before says nothing.
  tryCards("cat1", "gym1");
  EXPECT_EQ(exercise.wrongCount, 2);

  tryCards("cat1", "cat2");
  EXPECT_TRUE(card("cat1")->matched());
  EXPECT_EQ(exercise.correctCount, 1);
  EXPECT_EQ(exercise.currentQuestionIndex, 1);
  EXPECT_THAT(exercise.generateReportStr(), testing::EndsWith("\negg/ant\nbag/fox\n"));
}

TEST_F(MemoryGame, AThirdCardEndsTheTry) {
  begin(104, WORDS);
  turn("ant1");
  turn("bag1", 100);
  turn("bag2", 1000);
  turn("bag1", 2500);
  EXPECT_EQ(exercise.correctCount, 1);
  EXPECT_FALSE(card("ant1")->matched());
}

TEST_F(MemoryGame, BothCardsOfAQuickTryCountAsSeen) {
  begin(104, WORDS);
  turn("ant1", 100);
  turn("bag1", 50);
  turn("cat1", 1000);
  turn("bag1", 2500);
  EXPECT_EQ(exercise.wrongCount, 1);
  tryCards("dog1", "ant1");
  EXPECT_EQ(exercise.wrongCount, 2);
}

// Cards that lie face up can be tapped after it.
TEST_F(MemoryGame, APopupHoldsTheTry) {
  begin(104, WORDS);
  const auto lookAtInfo = [this] {
    user.click("InfoBtn");
    user.wait(1500);
    user.click("OkBtnAsset");
  };
  turn("ant1");
  lookAtInfo();
  turn("ant1");
  turn("ant2", 800);
  lookAtInfo();
  EXPECT_EQ(exercise.correctCount, 0);
  turn("ant2", 2500);
  EXPECT_EQ(exercise.correctCount, 1);
  tryCards("bag1", "bag2");
  EXPECT_EQ(exercise.correctCount, 2);
}

}  // namespace
}  // namespace spelling
