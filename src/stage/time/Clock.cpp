/*
 * Keeps one reading of the time until the next update() or advance(). Only wallTime() of a clock
 * that is not driven asks the system anew.
 */
#include "stage/time/Clock.h"

namespace stage {

namespace {

using Milliseconds = std::chrono::duration<double, std::milli>;

std::int64_t systemWallTime() {
  const auto since1970 = std::chrono::system_clock::now().time_since_epoch();
  return std::chrono::duration_cast<std::chrono::milliseconds>(since1970).count();
}

}  // namespace

Clock::Clock(bool driven)
    : driven_(driven), wallStart_(systemWallTime()), start_(std::chrono::steady_clock::now()) {}

std::int64_t Clock::wallTime() const {
  return driven_ ? wallStart_ + static_cast<std::int64_t>(now_) : systemWallTime();
}

void Clock::update() {
  if (!driven_) now_ = Milliseconds(std::chrono::steady_clock::now() - start_).count();
}

void Clock::advance(double milliseconds) {
  if (driven_) now_ += milliseconds;
}

void Clock::setWallTime(std::int64_t milliseconds) {
  // With now_ at 500, setting 10000 stores 9500, so wallTime() gives 10000 and moves on with
  // advance().
  wallStart_ = milliseconds - static_cast<std::int64_t>(now_);
}

}  // namespace stage
