#include "common/Running.h"
#include "common/tools/QMTimer.h"
#include "common/tools/TimeTool.h"

namespace common {
namespace {

class TimersTest : public Running {
 protected:
  class Label : public stage::Object, public ITextTarget {
   public:
    std::string text() const override { return shown; }
    void setText(const std::string& text) override { shown = text; }
    std::string shown = "--:--";
  };

  stage::Callback<> note(char mark) {
    return {label.get(), [this, mark] { calls += mark; }};
  }

  stage::Ref<Label> label = stage::make<Label>();
  std::string calls;
};

TEST_F(TimersTest, CyclesAndCompletion) {
  const auto timer = stage::make<QMTimer>(100, 2, note('c'), note('e'));
  timer->start();
  pass(99);
  EXPECT_EQ(calls, "");
  timer->start();
  pass(99);
  EXPECT_EQ(calls, "");
  pass(1000);
  EXPECT_EQ(calls, "cce");
  EXPECT_FALSE(timer->running());
  timer->start();
  pass(1000);
  EXPECT_EQ(calls, "ccece");
  timer->reset();
  timer->start();
  pass(1000);
  EXPECT_EQ(calls, "ccececce");
}

TEST_F(TimersTest, StoppedKeepsItsCountClearedAndDroppedAreSilent) {
  auto timer = stage::make<QMTimer>(100, 5, note('c'), note('e'));
  timer->start();
  pass(250);
  timer->stop();
  pass(1000);
  EXPECT_EQ(calls, "cc");
  timer->start();
  pass(100);
  EXPECT_EQ(timer->currentCount(), 3);
  timer = nullptr;
  pass(1000);
  EXPECT_EQ(calls, "ccc");
  timer =
      stage::make<QMTimer>(100, 1, stage::Callback<>(label.get(), [&] { timer->clearTimer(); }), note('e'));
  timer->start();
  pass(1000);
  EXPECT_EQ(calls, "ccc");
  EXPECT_TRUE(timer->hasBeenCleared());
}

TEST_F(TimersTest, TheClockCountsDownToItsEnd) {
  const auto clock = stage::make<TimeTool>(1, 30, TimeTool::COUNT_DOWN, label.get());
  EXPECT_EQ(clock->getTimeText(), "--:--");
  clock->start();
  pass(1000);
  EXPECT_EQ(label->shown, "01:29");
  pass(200'000);
  EXPECT_EQ(label->shown, "00:00");
  EXPECT_FALSE(clock->running());
  EXPECT_EQ(clock->getNumOfSecondsElapsed(), 90);
  EXPECT_EQ(clock->getProg(), 100);
}

TEST_F(TimersTest, TheClockPausesItselfAfterATimeWithoutBreak) {
  const auto clock = stage::make<TimeTool>(0, 0, TimeTool::COUNT_UP, label.get(), 0, 5);
  clock->addEventListener(TimeTool::MAX_CONTINUOUS_UPTIME_REACHED, label.get(),
                          [&] { calls += label->shown; });
  clock->start();
  pass(3000);
  clock->pause();
  pass(10'000);
  clock->resume();
  pass(4000);
  EXPECT_EQ(calls, "");
  pass(10'000);
  EXPECT_EQ(calls, "00:07");
  EXPECT_EQ(label->shown, "00:08");
  EXPECT_EQ(clock->getNumOfSecondsRemaining(), -8);
  label = nullptr;
  clock->start();
  pass(1000);
  EXPECT_EQ(clock->getTimeText(), "00:09");
}

TEST_F(TimersTest, Texts) {
  const std::pair<double, const char*> cases[] = {{0, "00:00"},    {59, "00:59"},    {60, "01:00"},
                                                  {3599, "59:59"}, {6000, "100:00"}, {90.5, "01:30.5"}};
  for (const auto& [seconds, text] : cases) EXPECT_EQ(TimeTool::formatTotalSecondsToString(seconds), text);
}

}  // namespace
}  // namespace common
