/*
 * Collects results under a lock and runs them outside it.
 */
#include "stage/time/Inbox.h"

#include "stage/events/ErrorHook.h"

namespace stage {

void Inbox::post(std::function<void()> result) {
  std::lock_guard lock(mutex_);
  results_.push_back(std::move(result));
  // Runs with the mutex held, so the waker must not call the Inbox.
  if (waker_) waker_();
}

void Inbox::deliver() {
  for (const auto& look : looks_) guarded("result", look);
  std::vector<std::function<void()>> results;
  {
    std::lock_guard lock(mutex_);
    // Swapped out, so a result may post another without a deadlock.
    results.swap(results_);
  }
  for (const auto& result : results) guarded("result", result);
}

bool Inbox::empty() const {
  std::lock_guard lock(mutex_);
  return results_.empty();
}

void Inbox::setWaker(std::function<void()> waker) {
  std::lock_guard lock(mutex_);
  waker_ = std::move(waker);
}

}  // namespace stage
