#pragma once

#include <cstddef>
#include <deque>
#include <numeric>

namespace common {

// The mean of the last steps of a drag: how fast its content goes on when the finger lifts.
class RollingMean {
 public:
  explicit RollingMean(std::size_t size) : size_(size) {}

  void add(double step) {
    steps_.push_back(step);
    if (steps_.size() > size_) steps_.pop_front();
  }
  void clear() { steps_.clear(); }

  // 0 without steps.
  double value() const {
    return steps_.empty() ? 0 : std::accumulate(steps_.begin(), steps_.end(), 0.0) / double(steps_.size());
  }

 private:
  std::size_t size_;
  std::deque<double> steps_;
};

}  // namespace common
