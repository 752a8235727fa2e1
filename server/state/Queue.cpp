#include "server/state/Queue.h"

#include <algorithm>

namespace {

constexpr std::chrono::milliseconds PATIENCE{25};

}  // namespace

void Queue::lock() {
  std::unique_lock lock(mutex_);
  const std::thread::id self = std::this_thread::get_id();
  const std::thread::id nobody;
  if (owner_ != self && owner_ != nobody) {
    Waiter waiter{self, std::chrono::steady_clock::now(), {}};
    waiting_.push_back(&waiter);
    waiter.called.wait(lock, [&] { return owner_ == self || owner_ == nobody; });
    waiting_.erase(std::find(waiting_.begin(), waiting_.end(), &waiter));
  }
  owner_ = self;
  ++depth_;
}

bool Queue::isHeldHere() const {
  const std::lock_guard lock(mutex_);
  return owner_ == std::this_thread::get_id();
}

void Queue::unlock() {
  const std::lock_guard lock(mutex_);
  if (--depth_ > 0) return;
  owner_ = {};
  if (waiting_.empty()) return;
  Waiter& first = *waiting_.front();
  if (std::chrono::steady_clock::now() - first.since > PATIENCE) owner_ = first.thread;
  first.called.notify_one();
}
