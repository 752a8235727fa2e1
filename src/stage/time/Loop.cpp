/*
 * Drives the engines turn by turn and sleeps until the next frame step or timer.
 */
#include "stage/time/Loop.h"

#include "stage/events/ErrorHook.h"
#include "stage/events/Object.h"
#include "stage/time/Clock.h"
#include "stage/time/Inbox.h"
#include "stage/time/Timers.h"
#include "stage/time/Tweens.h"

namespace stage {

namespace {

constexpr int LATE_STEPS = 3;

}  // namespace

void Loop::turn() {
  Clock& clock = Clock::instance();
  clock.update();
  bool late;
  bool stepped = false;
  int madeUp = 0;
  do {
    guarded("input", steps_.input);
    Timers::instance().run();
    Inbox::instance().deliver();
    Tweens::instance().run();
    if (clock.now() >= nextFrame_) {
      guarded("frame", steps_.frame);
      stepped = true;
      nextFrame_ += STEP;
    }
    late = clock.now() >= nextFrame_;
    // With nextFrame_ at 0 and the clock at 100, steps run for 0, 16.7, 33.3 and 50; then the plan
    // restarts at 116.7 and one drawing follows.
    if (late && ++madeUp > LATE_STEPS) {
      nextFrame_ = clock.now() + STEP;
      late = false;
    }
    if (stepped && !late) guarded("drawing", steps_.draw);
    Graveyard::empty();
  } while (late);
}

void Loop::run() {
  running_ = true;
  while (running_) {
    turn();
    // Read again, so that the time the turn took shortens the sleep.
    Clock::instance().update();
    const double rest = nextDue() - Clock::instance().now();
    if (running_ && rest > 0) steps_.sleep(rest);
  }
}

double Loop::nextDue() const { return std::min(nextFrame_, Timers::instance().nextDue()); }

}  // namespace stage
