#include "common/tools/QMTimer.h"

namespace common {

using stage::Timer;

QMTimer::QMTimer(double duration, int numCycles, stage::Callback<> onCycleFunc,
                 stage::Callback<> onCompleteFunc)
    : timer_(stage::make<Timer>(duration, numCycles)),
      onCycleFunc_(std::move(onCycleFunc)),
      onCompleteFunc_(std::move(onCompleteFunc)) {
  timer_->bindTo(this);
}

void QMTimer::start() {
  stop();
  timer_->addEventListener(Timer::TIMER, this, &QMTimer::onCycle);
  timer_->addEventListener(Timer::TIMER_COMPLETE, this, &QMTimer::onComplete);
  timer_->start();
}

void QMTimer::stop() {
  timer_->removeEventListener(Timer::TIMER, this, &QMTimer::onCycle);
  timer_->removeEventListener(Timer::TIMER_COMPLETE, this, &QMTimer::onComplete);
  timer_->stop();
}

void QMTimer::reset() {
  stop();
  timer_->reset();
}

void QMTimer::clearTimer() {
  stop();
  onCycleFunc_ = nullptr;
  onCompleteFunc_ = nullptr;
  hasBeenCleared_ = true;
}

void QMTimer::onCycle() { onCycleFunc_(); }

void QMTimer::onComplete() {
  stop();
  onCompleteFunc_();
}

}  // namespace common
