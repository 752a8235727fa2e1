#pragma once

#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <functional>

namespace knocks {

// Memory that copies of the process write into.
template <class T>
class Shared {
 public:
  explicit Shared(std::size_t count) : count_(count) {
    items_ = static_cast<T*>(
        mmap(nullptr, count * sizeof(T), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0));
    std::fill(items_, items_ + count, T{});
  }
  ~Shared() { munmap(items_, count_ * sizeof(T)); }
  Shared(const Shared&) = delete;
  T& operator[](std::size_t i) { return items_[i]; }

 private:
  std::size_t count_;
  T* items_;
};

// Runs each deed in a copy of this process, so many at once.
inline void inCopies(int count, int processes, const std::function<void(int)>& deed) {
  int running = 0;
  for (int i = 0; i < count; ++i) {
    if (running == processes) {
      wait(nullptr);
      --running;
    }
    if (fork() == 0) {
      deed(i);
      _exit(0);
    }
    ++running;
  }
  while (running-- > 0) wait(nullptr);
}

}  // namespace knocks
