#pragma once

#include <chrono>
#include <cstdint>

#include "stage/time/Service.h"

namespace stage {

// The one clock of the app, in ms. It follows the system's monotonic clock, or, when it is driven, moves only
// by advance(). It is read once a turn, so all that happens in a turn happens at one time.
class Clock : public Service<Clock> {
 public:
  explicit Clock(bool driven = false);

  // ms since the start of the app, with fractions.
  double now() const { return now_; }
  // ms since 1970.
  std::int64_t wallTime() const;
  bool driven() const { return driven_; }

  // Reads the system's clock; the loop calls it when a turn begins. Does nothing when driven.
  void update();
  // Moves a driven clock.
  void advance(double milliseconds);
  // Sets what wallTime() gives now, for a driven clock.
  void setWallTime(std::int64_t milliseconds);

 private:
  bool driven_;
  double now_ = 0;
  std::int64_t wallStart_;
  std::chrono::steady_clock::time_point start_;
};

}  // namespace stage
