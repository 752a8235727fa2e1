#pragma once

#include <cstdint>
#include <random>

#include "stage/time/Service.h"

namespace stage {

// The one source of chance, so that a run can be repeated from its seed.
class Random : public Service<Random> {
 public:
  explicit Random(std::uint64_t seed = std::random_device{}()) : engine_(seed) {}

  void seed(std::uint64_t seed) { engine_.seed(seed); }
  // Uniform in [0, 1).
  double next() { return static_cast<double>(engine_() >> 11) * 0x1.0p-53; }

 private:
  std::mt19937_64 engine_;
};

}  // namespace stage
