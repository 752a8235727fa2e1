/*
 * Holds the running timers and the single delayed calls. Each turn run() lists what is due, sorts
 * it and then checks every entry again before calling it, because an earlier callback may have
 * stopped, cancelled or restarted it. What is added meanwhile waits for a later turn.
 */
#include "stage/time/Timers.h"

#include "stage/events/ErrorHook.h"
#include "stage/time/Clock.h"

namespace stage {

std::uint64_t Timers::callLater(double delay, const Callback<>& callback) {
  calls_.push_back({Clock::instance().now() + std::max(0.0, delay), ++lastNumber_, callback});
  return lastNumber_;
}

void Timers::cancel(std::uint64_t call) {
  std::erase_if(calls_, [call](const Call& each) { return each.number == call; });
}

void Timers::add(Timer* timer) {
  // A new number at each start, from the same sequence as the delayed calls.
  timer->number_ = ++lastNumber_;
  timers_.push_back(timer);
}

void Timers::remove(Timer* timer) {
  std::erase_if(timers_, [timer](const Ref<Timer>& each) { return each.get() == timer; });
}

void Timers::run() {
  struct Due {
    double time;
    std::uint64_t number;
    Timer* timer;
  };
  const double now = Clock::instance().now();
  std::vector<Due> due;
  // Backwards, because stop() erases the timer from this list.
  for (std::size_t i = timers_.size(); i-- > 0;) {
    Timer* timer = timers_[i];
    if (!timer->wanted()) {
      timer->stop();
    } else if (timer->due_ <= now) {
      due.push_back({timer->due_, timer->number_, timer});
    }
  }
  std::erase_if(calls_, [](const Call& each) { return !each.callback.holds(); });
  for (const Call& each : calls_)
    if (each.due <= now) due.push_back({each.due, each.number, nullptr});
  // At equal times the one that was started first goes first.
  std::sort(due.begin(), due.end(), [](const Due& a, const Due& b) {
    return std::tie(a.time, a.number) < std::tie(b.time, b.number);
  });

  for (const Due& each : due) {
    if (each.timer) {
      Timer* timer = each.timer;
      if (timer->running_ && timer->number_ == each.number && timer->wanted()) timer->cycle();
      continue;
    }
    const auto found = std::find_if(calls_.begin(), calls_.end(),
                                    [&](const Call& call) { return call.number == each.number; });
    if (found == calls_.end()) continue;
    // Copied and erased before the call: the callback may add or cancel calls, which would make
    // `found` invalid.
    const Callback<> callback = found->callback;
    calls_.erase(found);
    guarded("delayed call", callback);
  }
}

double Timers::nextDue() const {
  double next = std::numeric_limits<double>::infinity();
  for (const auto& timer : timers_) next = std::min(next, timer->due_);
  for (const Call& call : calls_) next = std::min(next, call.due);
  return next;
}

}  // namespace stage
