#include "arcade/game/QMGameTimer.h"

#include <algorithm>
#include <cmath>

namespace arcade {

namespace {

constexpr double STEPS_PER_MILLISECOND = 0.06;

}  // namespace

QMGameTimer::QMGameTimer(double milliseconds, int numCycles, const stage::Callback<>& onCycle,
                         const stage::Callback<>& onComplete)
    : stepsPerCycle_(std::max(1, static_cast<int>(std::lround(milliseconds * STEPS_PER_MILLISECOND)))),
      numCycles_(numCycles),
      onCycle_(onCycle),
      onComplete_(onComplete) {}

void QMGameTimer::start() {
  steps_ = 0;
  running_ = true;
}

void QMGameTimer::reset() {
  running_ = false;
  count_ = 0;
}

void QMGameTimer::tick() {
  if (!running_ || ++steps_ < stepsPerCycle_) return;
  steps_ = 0;
  ++count_;
  const bool isLast = numCycles_ > 0 && count_ >= numCycles_;
  if (isLast) running_ = false;
  onCycle_();
  if (isLast) onComplete_();
}

}  // namespace arcade
