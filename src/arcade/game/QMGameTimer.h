#pragma once

#include "stage/events/Callback.h"

namespace arcade {

// A timer that counts the steps of a game instead of the clock's time, so it stands still with the game. Its
// game manager makes it and lets it tick.
class QMGameTimer : public stage::Object {
 public:
  // `numCycles` 0: without end.
  QMGameTimer(double milliseconds, int numCycles, const stage::Callback<>& onCycle,
              const stage::Callback<>& onComplete);

  // The current cycle begins anew; the count stays.
  void start();
  void stop() { running_ = false; }
  // Stops and counts from 0 again.
  void reset();

  bool running() const { return running_; }
  int currentCount() const { return count_; }

 private:
  friend class QMGameManager;

  void tick();

  int stepsPerCycle_;
  int numCycles_;
  stage::Callback<> onCycle_;
  stage::Callback<> onComplete_;
  int steps_ = 0;
  int count_ = 0;
  bool running_ = false;
};

}  // namespace arcade
