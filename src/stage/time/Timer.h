#pragma once

#include "stage/events/EventDispatcher.h"

namespace stage {

// A repeating timer: after each cycle the count goes up and TIMER is sent; at the repeat count TIMER_COMPLETE
// follows at once and the timer halts. Cycles are planned from the start, one a turn, missed ones are
// dropped. It never calls inside start(), also with delay 0, and never after stop(), also when TIMER's
// listener stopped it or started it anew. A running timer keeps itself alive until it halts, unless it is
// bound to an owner: then it ends with the owner's bonds.
class Timer : public EventDispatcher {
 public:
  static constexpr std::string_view TIMER = "timer";
  static constexpr std::string_view TIMER_COMPLETE = "timerComplete";

  // `repeatCount` 0: without end.
  explicit Timer(double delay, int repeatCount = 0);

  void bindTo(const Object* owner) { bond_ = Bond(owner), bound_ = true; }

  // The first cycle ends one full delay from now; the count stays.
  void start();
  void stop();
  // Stops and sets the count to 0.
  void reset();

  double delay() const { return delay_; }
  void setDelay(double delay);
  int repeatCount() const { return repeatCount_; }
  int currentCount() const { return currentCount_; }
  bool running() const { return running_; }

 private:
  friend class Timers;

  bool wanted() const { return !bound_ || bond_.holds(); }
  void cycle();

  double delay_;
  int repeatCount_;
  int currentCount_ = 0;
  bool running_ = false;
  bool bound_ = false;
  Bond bond_;
  double due_ = 0;
  std::uint64_t number_ = 0;
};

}  // namespace stage
