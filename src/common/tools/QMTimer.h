#pragma once

#include "stage/time/Timer.h"

namespace common {

// A repeating timer that calls plain functions: one after every cycle, one after the last. It never calls any
// more once it is stopped, cleared or dropped.
class QMTimer : public stage::Object {
 public:
  // `numCycles` 0: without end.
  explicit QMTimer(double duration, int numCycles = 0, stage::Callback<> onCycleFunc = {},
                   stage::Callback<> onCompleteFunc = {});

  // The current cycle begins anew; the count stays.
  void start();
  void stop();
  // Stops and counts from 0 again.
  void reset();
  // Stops for good: whoever wants to run it again makes a new one.
  void clearTimer();

  int currentCount() const { return timer_->currentCount(); }
  int repeatCount() const { return timer_->repeatCount(); }
  bool running() const { return timer_->running(); }
  bool hasBeenCleared() const { return hasBeenCleared_; }

 private:
  void onCycle();
  void onComplete();

  stage::Ref<stage::Timer> timer_;
  stage::Callback<> onCycleFunc_;
  stage::Callback<> onCompleteFunc_;
  bool hasBeenCleared_ = false;
};

}  // namespace common
