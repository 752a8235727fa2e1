/*
 * Plans a timer's cycles; Timers holds it while it runs and calls cycle() when due_ is reached.
 */
#include "stage/time/Timer.h"

#include "stage/time/Clock.h"
#include "stage/time/Timers.h"

namespace stage {

Timer::Timer(double delay, int repeatCount) : delay_(std::max(0.0, delay)), repeatCount_(repeatCount) {}

void Timer::start() {
  if (running_) return;
  running_ = true;
  due_ = Clock::instance().now() + delay_;
  Timers::instance().add(this);
}

void Timer::stop() {
  if (!running_) return;
  running_ = false;
  Timers::instance().remove(this);
}

void Timer::reset() {
  stop();
  currentCount_ = 0;
}

void Timer::setDelay(double delay) {
  delay_ = std::max(0.0, delay);
  if (running_) due_ = Clock::instance().now() + delay_;
}

void Timer::cycle() {
  const double now = Clock::instance().now();
  due_ += delay_;
  // With delay 100, due_ at 200 and now at 450, three delays are added, giving 500. Delay 0 would
  // divide by zero.
  if (due_ <= now && delay_ > 0) due_ += std::floor((now - due_) / delay_ + 1) * delay_;
  ++currentCount_;
  const bool last = repeatCount_ > 0 && currentCount_ >= repeatCount_;
  // Each start brings a new number, which shows whether a listener restarted the timer.
  const std::uint64_t run = number_;
  dispatchEvent(Event(TIMER));
  if (!last || !running_ || !wanted() || number_ != run) return;
  stop();
  dispatchEvent(Event(TIMER_COMPLETE));
}

}  // namespace stage
