#pragma once

#include <cstdint>
#include <memory>
#include <string_view>
#include <vector>

namespace stage {

// Decoded sound: pairs of left and right, RATE of them a second. Never changed, shared by all who play it.
struct Samples {
  static constexpr int RATE = 44100;

  // Decodes an MP3 or WAV file, on any thread. Throws a std::runtime_error when it is damaged, of
  // another kind, or longer than ten minutes.
  static std::shared_ptr<const Samples> read(std::string_view file);
  static std::shared_ptr<const Samples> silence(double milliseconds);

  std::size_t frames() const { return values.size() / 2; }
  double milliseconds() const { return frames() * 1000.0 / RATE; }

  std::vector<std::int16_t> values;
};

}  // namespace stage
