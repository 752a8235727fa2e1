#pragma once

#include <vector>

#include "stage/events/Callback.h"
#include "stage/events/Ref.h"
#include "stage/time/Service.h"
#include "stage/time/Timer.h"

namespace stage {

// Runs all timers and delayed calls, in order of the time at which they are due.
class Timers : public Service<Timers> {
 public:
  // Calls once after `delay` ms, never inside this call. Gives a number for cancel(). Ends with the
  // callback's owner.
  std::uint64_t callLater(double delay, const Callback<>& callback);
  void cancel(std::uint64_t call);

  // Runs what is due; the loop calls it once a turn.
  void run();
  // When the next timer is due, infinity when none runs.
  double nextDue() const;

 private:
  friend class Timer;

  struct Call {
    double due;
    std::uint64_t number;
    Callback<> callback;
  };

  void add(Timer* timer);
  void remove(Timer* timer);

  std::vector<Ref<Timer>> timers_;
  std::vector<Call> calls_;
  std::uint64_t lastNumber_ = 0;
};

}  // namespace stage
