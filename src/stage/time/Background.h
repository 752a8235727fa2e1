#pragma once

#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <string>
#include <thread>
#include <unordered_map>

#include "stage/time/Service.h"

namespace stage {

// One thread for work that would hold up the app: writing files, reading sounds. Its jobs run one after
// another.
class Background : public Service<Background> {
 public:
  // Gets the text of the exception that ended the work, "" when it went well.
  using Done = std::function<void(const std::string& error)>;

  Background();
  // Ends after the job that is running and those that must not be lost; the others are dropped.
  ~Background();

  // `work` runs on the thread and may touch no Object, not even by a captured Ref; `done` runs on the app's
  // thread, with the results of the turn.
  void run(std::function<void()> work, Done done, bool mustNotBeLost = false);

  // Some work is under way, or its result has not been heard yet.
  bool busy() const { return !awaited_.empty(); }

 private:
  struct Job {
    std::uint64_t number;
    std::function<void()> work;
    bool mustNotBeLost;
  };

  void serve();
  void finish(std::uint64_t number, const std::string& error);

  std::unordered_map<std::uint64_t, Done> awaited_;
  std::uint64_t lastNumber_ = 0;

  std::mutex mutex_;
  std::condition_variable changed_;
  std::deque<Job> jobs_;
  bool ending_ = false;
  std::thread thread_;
};

}  // namespace stage
