/*
 * Runs jobs on a thread of its own and brings their outcome back to the app's thread. The callback
 * stays in awaited_ under a number; only that number and the error text travel through the Inbox
 * to finish(). The mutex guards jobs_ and ending_.
 */
#include "stage/time/Background.h"

#include "stage/time/Inbox.h"

namespace stage {

namespace {

std::string errorOf(const std::function<void()>& work) {
  try {
    work();
    return "";
  } catch (const std::exception& error) {
    // An empty text would pass for success.
    return *error.what() ? error.what() : "unknown error";
  }
}

}  // namespace

Background::Background() : thread_([this] { serve(); }) {}

Background::~Background() {
  {
    std::lock_guard lock(mutex_);
    ending_ = true;
  }
  changed_.notify_one();
  thread_.join();
}

void Background::run(std::function<void()> work, Done done, bool mustNotBeLost) {
  awaited_.emplace(++lastNumber_, std::move(done));
  {
    std::lock_guard lock(mutex_);
    jobs_.push_back({lastNumber_, std::move(work), mustNotBeLost});
  }
  changed_.notify_one();
}

void Background::serve() {
  std::unique_lock lock(mutex_);
  while (true) {
    changed_.wait(lock, [this] { return ending_ || !jobs_.empty(); });
    if (ending_) std::erase_if(jobs_, [](const Job& job) { return !job.mustNotBeLost; });
    if (jobs_.empty()) return;
    const Job job = std::move(jobs_.front());
    jobs_.pop_front();
    // Unlocked during the work, so that run() can queue more.
    lock.unlock();
    Inbox::instance().post([number = job.number, error = errorOf(job.work)] {
      if (exists()) instance().finish(number, error);
    });
    lock.lock();
  }
}

void Background::finish(std::uint64_t number, const std::string& error) {
  // Taken out before the call, so the callback may itself call run().
  const auto node = awaited_.extract(number);
  if (!node.empty()) node.mapped()(error);
}

}  // namespace stage
