#pragma once

#include <chrono>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

// A lock for a crowd. Whoever comes while it is free gets it at once, which is quickest for all together; but
// a thread that has waited for long is the next. Who has the lock may take it once more.
class Queue {
 public:
  void lock();
  void unlock();
  // Whether this thread has the lock.
  bool isHeldHere() const;

 private:
  struct Waiter {
    std::thread::id thread;
    std::chrono::steady_clock::time_point since;
    std::condition_variable called;
  };

  mutable std::mutex mutex_;
  std::deque<Waiter*> waiting_;
  std::thread::id owner_;  // nobody's while the lock is free
  int depth_ = 0;          // how often the owner has taken it
};
