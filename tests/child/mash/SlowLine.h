#pragma once

#include <random>

#include "stage/net/Network.h"

namespace mash {

// Keeps back the school's answers, each for up to five seconds. Files come at once.
class SlowLine {
 public:
  explicit SlowLine(std::uint64_t seed);
  ~SlowLine() { stage::Network::instance().delayReplies(nullptr); }
  SlowLine(const SlowLine&) = delete;
  SlowLine& operator=(const SlowLine&) = delete;

  // Somebody waits for an answer.
  bool isBusy() const;
  // How much was asked so far.
  int requests() const { return requests_; }

 private:
  double delay(const stage::Request& request);

  std::mt19937_64 random_;
  double end_ = 0;
  int requests_ = 0;
};

}  // namespace mash
