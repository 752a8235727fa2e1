#pragma once

#include <string>

#include "common/tools/events/ITextTarget.h"
#include "stage/time/Timer.h"

namespace common {

// The clock of an exercise: counts seconds up or down and writes them as mm:ss into a text component.
// Counting up, it can pause itself after some time without a break, and says so.
class TimeTool : public stage::EventDispatcher {
 public:
  static constexpr const char* MAX_CONTINUOUS_UPTIME_REACHED = "maxContinuousUptimeReached";
  static constexpr const char* COUNT_DOWN = "countDown";
  static constexpr const char* COUNT_UP = "countUp";

  // The time of 0:00 is without end; so is a time-out of 0:00.
  TimeTool(int min, int sec, const std::string& dir, ITextTarget* targetTextField = nullptr,
           int minuteTimeout = 0, int secondTimeout = 0);

  static std::string formatTotalSecondsToString(double totalSeconds);

  void start();
  void pause();
  // Goes on after a pause; does not count before the first start().
  void resume();
  // Halts and keeps every count.
  void stop() { timer_->stop(); }
  // Halts and lets the timer run its whole time again.
  void reset() { timer_->reset(); }
  void clearData();

  bool running() const { return timer_->running(); }
  int currentCount() const { return timer_->currentCount(); }
  int repeatCount() const { return timer_->repeatCount(); }

  int getTimeTotal() const { return timeTotal_; }
  // Seconds counted since the clock was made.
  int getTimeLoaded() const { return timeLoaded_; }
  // In per cent of the total.
  int getProg() const;
  int getNumOfSecondsElapsed() const;
  int getNumOfSecondsRemaining() const;
  std::string getTimeText() const;

 private:
  void onTick();

  stage::Ref<stage::Timer> timer_;
  ITextTarget* targetText_;
  stage::Weak<stage::Object> targetAlive_;
  std::string direction_;
  int timeTotal_;
  int totalSeconds_;
  int maxContinuousUptime_;
  int continuousUptime_ = 0;
  int timeLoaded_ = 0;
  std::string timeString_;
};

}  // namespace common
