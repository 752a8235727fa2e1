#pragma once

#include <cstdint>
#include <vector>

// Mono sound.
struct Samples {
  int rate;
  std::vector<std::int16_t> values;
};

// Mono sound as it comes from the speaker; its values have no bounds yet.
struct Wave {
  int rate;
  std::vector<double> values;
};
