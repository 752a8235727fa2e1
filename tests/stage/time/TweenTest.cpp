/*
 * Checks tweens that move named numbers of an object over time, on a clock the test drives. The
 * thing under test keeps its numbers in a map and counts completions, so each test can compare
 * where a number stands with how often an end was told. The cases cover tweens that compete for
 * one property, ends of owners and targets, and errors thrown on the way.
 */
#include "stage/time/Tween.h"

#include "stage/time/DrivenTime.h"

namespace stage {
namespace {

class Thing : public Object, public Tweenable {
 public:
  // Throws for an unknown name, which the test of errors relies on.
  double property(std::string_view name) const override { return numbers.at(std::string(name)); }
  void setProperty(std::string_view name, double value) override { numbers[std::string(name)] = value; }
  void completed() { ++completions; }
  std::map<std::string, double> numbers = {{"x", 0}, {"y", 0}};
  int completions = 0;
};

class TweenTest : public testing::Test {
 protected:
  // Each tween made here counts its completion on the shared thing, so the counts below are sums
  // over several tweens.
  Ref<Tween> tween(double seconds) {
    auto made = make<Tween>(thing.get(), seconds);
    made->onComplete({thing.get(), &Thing::completed});
    return made;
  }
  double x() { return thing->numbers["x"]; }

  DrivenTime time;
  Ref<Thing> thing = make<Thing>();
};

TEST_F(TweenTest, TurnsRoundFromWhereTheObjectStands) {
  auto move = tween(1);
  move->to("x", 100);
  time.pass(0);
  time.pass(500);
  EXPECT_DOUBLE_EQ(x(), 50);
  // The tween starts afresh from 50 and takes its full second again, so half a second later it
  // stands at 25. The move it broke off is not counted as completed.
  move->to("x", 0);
  time.pass(500);
  EXPECT_DOUBLE_EQ(x(), 25);
  EXPECT_EQ(thing->completions, 0);
  time.pass(500);
  EXPECT_DOUBLE_EQ(x(), 0);
  EXPECT_EQ(thing->completions, 1);
}

TEST_F(TweenTest, ATweenToThePresentValueTakesItsTimeAndEnds) {
  auto move = tween(0.2);
  move->to("x", 0);
  time.pass(199);
  EXPECT_EQ(thing->completions, 0);
  time.pass(1);
  EXPECT_EQ(thing->completions, 1);
}

TEST_F(TweenTest, TheNewerTweenOnAPropertyWins) {
  auto older = tween(1);
  // It loses x to the newer tween but still moves y, and so completes as well.
  older->to({{"x", 100}, {"y", 100}});
  auto newer = tween(1);
  newer->to("x", -100);
  time.pass(1000);
  EXPECT_DOUBLE_EQ(x(), -100);
  EXPECT_DOUBLE_EQ(thing->numbers["y"], 100);
  EXPECT_EQ(thing->completions, 2);
  older->to("x", 5);
  newer->to("x", 6);
  time.pass(1000);
  // The older tween has lost its one property this time and does not complete, so the count grows
  // by one.
  EXPECT_EQ(thing->completions, 3);
}

TEST_F(TweenTest, ThereAndBackAgainEndsWhereItBegan) {
  auto shake = tween(0.05);
  shake->setRuns(6);
  shake->to("x", 10);
  time.pass(0);
  time.pass(50);
  EXPECT_DOUBLE_EQ(x(), 10);
  // One jump across the five remaining runs of 50 ms. Even runs lead back, so the sixth ends at 0.
  time.pass(250);
  EXPECT_DOUBLE_EQ(x(), 0);
  EXPECT_EQ(thing->completions, 1);
}

TEST_F(TweenTest, EndJumpsWithoutCallbackAndPauseHolds) {
  auto move = tween(1);
  move->to("x", 100);
  time.pass(0);
  move->pause();
  time.pass(5000);
  move->resume();
  time.pass(500);
  EXPECT_DOUBLE_EQ(x(), 50);
  move->end();
  EXPECT_DOUBLE_EQ(x(), 100);
  // After its end the tween has nothing to resume, and the callback stays silent.
  move->resume();
  time.pass(1000);
  EXPECT_EQ(thing->completions, 0);
}

TEST_F(TweenTest, RunsOnWithoutItsHandleAndEndsWithTheObjectsBonds) {
  tween(1)->to("x", 100);
  // The handle is gone and dead objects are cleared, so the running tween must be held elsewhere.
  Graveyard::empty();
  time.pass(0);
  time.pass(500);
  EXPECT_DOUBLE_EQ(x(), 50);
  thing->endBonds();
  time.pass(500);
  EXPECT_DOUBLE_EQ(x(), 50);
  EXPECT_EQ(thing->completions, 0);
  EXPECT_TRUE(time.tweens.empty());
}

TEST_F(TweenTest, OneOwnerMovesAnotherObjectAndEndsWithEither) {
  auto owner = make<Thing>();
  auto older = make<Tween>(owner.get(), thing.get(), 1);
  older->to("x", 100);
  tween(1)->to("x", -100);
  time.pass(0);
  time.pass(500);
  EXPECT_DOUBLE_EQ(x(), -50) << "the newer one wins whoever owns it";
  // With x lost, this gives the older tween a property to move again. Its owner lives on, so it
  // can end only because its target goes.
  older->to("y", 100);
  thing = nullptr;
  time.pass(500);
  EXPECT_TRUE(time.tweens.empty());
}

TEST_F(TweenTest, AnErrorOnTheWayDoesNotKeepTheEndFromComing) {
  auto lame = tween(1);
  lame->to("no such number", 100);
  time.pass(0);
  // Reading the missing number fails in the first turn. The tween ends there and still calls back,
  // so that code waiting for the end goes on.
  EXPECT_EQ(thing->completions, 1);
  EXPECT_FALSE(lame->running());
  auto move = tween(1);
  move->onStep({thing.get(), [](Tween&) { throw std::runtime_error("broken"); }});
  move->to("x", 100);
  time.pass(1000);
  EXPECT_DOUBLE_EQ(x(), 100);
  EXPECT_EQ(thing->completions, 2);
}

TEST_F(TweenTest, TheEndCallbackMayStartTheNextMove) {
  auto move = tween(1);
  // This replaces the callback set by the helper, or the completions would be counted twice.
  move->onComplete({thing.get(), [&](Tween& ended) {
                      if (++thing->completions == 1) ended.to("x", 0);
                    }});
  move->to("x", 100);
  time.pass(1000);
  EXPECT_DOUBLE_EQ(x(), 100);
  time.pass(1000);
  EXPECT_DOUBLE_EQ(x(), 0);
  EXPECT_EQ(thing->completions, 2);
}

}  // namespace
}  // namespace stage
