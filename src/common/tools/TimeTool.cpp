#include "common/tools/TimeTool.h"

#include <cmath>

#include "common/tools/NumberDigitFormatter.h"
#include "common/tools/QMLogger.h"

namespace common {

using stage::Timer;

TimeTool::TimeTool(int min, int sec, const std::string& dir, ITextTarget* targetTextField, int minuteTimeout,
                   int secondTimeout)
    : timer_(stage::make<Timer>(1000, min * 60 + sec)),
      targetText_(targetTextField),
      targetAlive_(dynamic_cast<stage::Object*>(targetTextField)),
      direction_(dir),
      timeTotal_(min * 60 + sec),
      totalSeconds_(dir == COUNT_UP ? 0 : timeTotal_),
      maxContinuousUptime_(minuteTimeout * 60 + secondTimeout) {
  timer_->bindTo(this);
  if (dir != COUNT_UP && dir != COUNT_DOWN)
    QMLogger::error(QMError(QMError::SWITCH_NOT_FOUND), stage::Record{{"dir", dir}});
}

std::string TimeTool::formatTotalSecondsToString(double totalSeconds) {
  return NumberDigitFormatter::formatNumberToTens(std::floor(totalSeconds / 60)) + ":" +
         NumberDigitFormatter::formatNumberToTens(std::fmod(totalSeconds, 60));
}

void TimeTool::start() {
  timer_->addEventListener(Timer::TIMER, this, &TimeTool::onTick);
  resume();
}

void TimeTool::pause() {
  continuousUptime_ = 0;
  timer_->stop();
}

void TimeTool::resume() {
  continuousUptime_ = 0;
  timer_->start();
}

void TimeTool::clearData() {
  pause();
  timer_->removeEventListener(Timer::TIMER, this, &TimeTool::onTick);
}

void TimeTool::onTick() {
  ++timeLoaded_;
  ++continuousUptime_;
  totalSeconds_ += direction_ == COUNT_UP ? 1 : -1;
  if (direction_ == COUNT_UP && maxContinuousUptime_ != 0 && continuousUptime_ >= maxContinuousUptime_) {
    pause();
    dispatchEvent(stage::Event(MAX_CONTINUOUS_UPTIME_REACHED, true));
  }
  timeString_ = formatTotalSecondsToString(totalSeconds_);
  if (targetAlive_) targetText_->setText(timeString_);
}

int TimeTool::getProg() const { return timeTotal_ == 0 ? 0 : timeLoaded_ * 100 / timeTotal_; }

int TimeTool::getNumOfSecondsElapsed() const {
  return direction_ == COUNT_DOWN ? timeTotal_ - totalSeconds_ : totalSeconds_;
}

int TimeTool::getNumOfSecondsRemaining() const {
  return direction_ == COUNT_UP ? timeTotal_ - totalSeconds_ : totalSeconds_;
}

std::string TimeTool::getTimeText() const { return targetAlive_ ? targetText_->text() : timeString_; }

}  // namespace common
