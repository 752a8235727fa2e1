#include "server/speech/Polish.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr double FADE = 0.04;         // seconds of the pause at each end
constexpr double LOUDEST_PART = 0.2;  // seconds, about a syllable
constexpr double LOUDNESS = 6700;     // of the loudest part
constexpr double PAUSE = 300;         // the speaker is louder than that
constexpr double HIGHEST = 31000;     // a sample beyond would be near its limit

void fadeAtEnds(Wave& wave) {
  const std::size_t length = std::min(static_cast<std::size_t>(FADE * wave.rate), wave.values.size() / 2);
  for (std::size_t i = 0; i < length; ++i) {
    const double share = double(i) / double(length);
    wave.values[i] *= share;
    wave.values[wave.values.size() - 1 - i] *= share;
  }
}

double loudness(const Wave& wave) {
  const std::size_t length = static_cast<std::size_t>(LOUDEST_PART * wave.rate);
  double power = 0;
  double highest = 0;
  for (std::size_t i = 0; i < wave.values.size(); ++i) {
    power += wave.values[i] * wave.values[i];
    if (i >= length) power -= wave.values[i - length] * wave.values[i - length];
    highest = std::max(highest, power);
  }
  return std::sqrt(highest / double(length));
}

}  // namespace

Samples polished(Wave wave) {
  fadeAtEnds(wave);
  const auto isLower = [](double one, double other) { return std::abs(one) < std::abs(other); };
  const double peak = std::abs(*std::max_element(wave.values.begin(), wave.values.end(), isLower));
  const double gain = std::min(LOUDNESS / std::max(loudness(wave), PAUSE), HIGHEST / std::max(peak, PAUSE));
  Samples samples{wave.rate, {}};
  for (const double value : wave.values)
    samples.values.push_back(static_cast<std::int16_t>(std::lround(value * gain)));
  return samples;
}
