/*
 * Checks timers, delayed calls and the frame loop on a clock that moves only when a test passes
 * time. Each pass advances the clock and runs one turn of the loop, in which due calls are made.
 * The hearer writes one letter per event, so a single string shows both number and order.
 */
#include "stage/time/Timer.h"

#include "stage/time/DrivenTime.h"

namespace stage {
namespace {

class Hearer : public Object {
 public:
  // A "t" stands for a cycle and a "c" for the completion.
  void hear(Event& event) { heard += event.type() == Timer::TIMER ? "t" : "c"; }
  std::string heard;
};

class TimerTest : public testing::Test {
 protected:
  // The timer comes back with its listeners but not yet started.
  Ref<Timer> timer(double delay, int repeats) {
    auto made = make<Timer>(delay, repeats);
    made->addEventListener(Timer::TIMER, hearer.get(), &Hearer::hear);
    made->addEventListener(Timer::TIMER_COMPLETE, hearer.get(), &Hearer::hear);
    return made;
  }

  DrivenTime time;
  Ref<Hearer> hearer = make<Hearer>();
};

TEST_F(TimerTest, CountsItsCyclesAndCompletes) {
  auto two = timer(10, 2);
  two->start();
  EXPECT_EQ(hearer->heard, "");
  time.pass(9);
  EXPECT_EQ(hearer->heard, "");
  time.pass(1);
  time.pass(10);
  EXPECT_EQ(hearer->heard, "ttc");
  EXPECT_FALSE(two->running());
  two->start();
  time.pass(10);
  EXPECT_EQ(hearer->heard, "ttctc");
  // A new start does not reset the count. The third cycle is already past the two wanted, so it
  // completes the timer at once.
  EXPECT_EQ(two->currentCount(), 3);
}

TEST_F(TimerTest, DropsCyclesMissedInAStallWithoutDrift) {
  auto endless = timer(10, 0);
  endless->start();
  // Cycles at 10, 20 and 30 are due, but one call is made. The next stays at 40, five later, and
  // not at 45.
  time.pass(35);
  EXPECT_EQ(hearer->heard, "t");
  time.pass(5);
  EXPECT_EQ(hearer->heard, "tt");
}

TEST_F(TimerTest, NeverCallsAfterStopAlsoWhenDue) {
  auto first = timer(5, 0);
  auto second = timer(6, 0);
  auto zero = timer(0, 1);
  // Both are due in the same turn, the first at 5 and the second at 6. The stop must therefore
  // reach a call that is already due.
  first->addEventListener(Timer::TIMER, hearer.get(), [&](Event&) { second->stop(); });
  first->start();
  second->start();
  zero->start();
  // Even a delay of zero waits for the next turn.
  EXPECT_EQ(hearer->heard, "");
  time.pass(10);
  EXPECT_EQ(hearer->heard, "tct");
}

TEST_F(TimerTest, ALastCycleThatStopsOrStartsTheTimerDoesNotCompleteIt) {
  auto stopped = timer(10, 1);
  stopped->addEventListener(Timer::TIMER, hearer.get(), [&](Event&) { stopped->stop(); });
  stopped->start();
  time.pass(10);
  EXPECT_EQ(hearer->heard, "t");
  auto again = timer(10, 1);
  again->addEventListener(Timer::TIMER, hearer.get(), [&](Event&) {
    // The first cycle restarts the timer and so must not complete it. The second leaves it alone
    // and brings the "c", as the count of 2 has reached the limit of 1.
    if (again->currentCount() > 1) return;
    again->stop();
    again->start();
  });
  again->start();
  time.pass(10);
  EXPECT_EQ(hearer->heard, "tt");
  time.pass(10);
  EXPECT_EQ(hearer->heard, "tttc");
}

TEST_F(TimerTest, DueCallsRunInOrderOfTheirTimeAndEndWithTheirOwner) {
  std::string order;
  const auto note = [&order](const char* mark) { return [&order, mark] { order += mark; }; };
  auto gone = make<Hearer>();
  time.timers.callLater(5, {hearer.get(), note("b")});
  time.timers.callLater(1, {hearer.get(), note("a")});
  time.timers.callLater(2, {gone.get(), note("x")});
  const auto cancelled = time.timers.callLater(3, {hearer.get(), note("y")});
  time.timers.cancel(cancelled);
  // The owner's bonds end while the object itself still lives, which is enough to drop its call.
  gone->endBonds();
  time.pass(10);
  EXPECT_EQ(order, "ab");
}

TEST_F(TimerTest, ALateFrameIsMadeUpButNotMoreThanThree) {
  time.pass(0);
  time.pass(Loop::STEP * 2.5);
  // The first turn ran one frame, and two and a half steps add two more but a single drawing.
  EXPECT_EQ(time.frames, 3);
  EXPECT_EQ(time.drawings, 2);
  time.pass(1000);
  EXPECT_LE(time.frames, 7);
  EXPECT_EQ(time.drawings, 3);
  const int before = time.frames;
  time.pass(Loop::STEP);
  // The backlog of the long stall was dropped, or more than one frame would follow here.
  EXPECT_EQ(time.frames, before + 1);
}

}  // namespace
}  // namespace stage
