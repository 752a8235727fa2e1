#pragma once

#include <sys/types.h>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <string>
#include <vector>

// Hashes and compares passwords. That takes a tenth of a second and much memory on purpose, and asking for so
// much memory stops all threads of a process: so it happens in processes of its own, one for each processor.
class Passwords {
 public:
  // Belongs before the first thread.
  Passwords();
  ~Passwords();
  Passwords(const Passwords&) = delete;
  Passwords& operator=(const Passwords&) = delete;

  // Both may wait for their turn.
  std::string hash(const std::string& password);
  bool isRight(const std::string& password, const std::string& hash);

 private:
  std::string ask(const std::string& question);

  std::mutex mutex_;
  std::condition_variable returned_;
  std::deque<int> idle_;  // sockets to the processes that have nothing to do
  std::vector<pid_t> processes_;
};
