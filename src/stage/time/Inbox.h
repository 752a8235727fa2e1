#pragma once

#include <functional>
#include <mutex>
#include <vector>

#include "stage/time/Service.h"

namespace stage {

// Where the threads of network, files and audio leave their results. The loop runs them on the app's thread,
// in the order in which they came, in the step of the turn that is theirs.
class Inbox : public Service<Inbox> {
 public:
  // The only operation that any thread may call.
  void post(std::function<void()> result);

  // For an engine that looks by itself, each turn, what has ended: called before the results that were
  // posted.
  void watch(std::function<void()> look) { looks_.push_back(std::move(look)); }

  // Runs all that has come; what is posted meanwhile waits for the next turn.
  void deliver();
  bool empty() const;

  // Called from the posting thread after each post, so that a sleeping loop wakes up.
  void setWaker(std::function<void()> waker);

 private:
  mutable std::mutex mutex_;
  std::vector<std::function<void()>> results_;
  std::function<void()> waker_;
  std::vector<std::function<void()>> looks_;
};

}  // namespace stage
