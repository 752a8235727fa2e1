#include "server/speech/Voice.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <stdexcept>

extern "C" {
#include <flite/flite.h>
cst_voice* register_cmu_us_slt(const char* folder);
}

namespace {

constexpr double keptSilence = 0.04;  // seconds on each side, so that words in a row don't run together
constexpr double windowLength = 0.005;
constexpr double silentShare = 0.02;  // of the loudest window

double loudness(const std::vector<std::int16_t>& values, std::size_t start, std::size_t length) {
  double sum = 0;
  for (std::size_t i = start; i < std::min(start + length, values.size()); ++i) sum += double(values[i]) * values[i];
  return std::sqrt(sum / static_cast<double>(length));
}

void trim(Samples& sound) {
  const std::size_t window = static_cast<std::size_t>(windowLength * sound.rate);
  std::vector<double> levels;
  for (std::size_t i = 0; i < sound.values.size(); i += window) levels.push_back(loudness(sound.values, i, window));
  if (levels.empty()) return;
  const double limit = silentShare * *std::max_element(levels.begin(), levels.end());
  const auto isHeard = [limit](double level) { return level > limit; };
  const auto first = std::find_if(levels.begin(), levels.end(), isHeard) - levels.begin();
  const auto last = levels.rend() - std::find_if(levels.rbegin(), levels.rend(), isHeard);
  const auto margin = static_cast<std::ptrdiff_t>(keptSilence * sound.rate);
  const auto size = static_cast<std::ptrdiff_t>(sound.values.size());
  const auto step = static_cast<std::ptrdiff_t>(window);
  sound.values.erase(sound.values.begin() + std::min(last * step + margin, size), sound.values.end());
  sound.values.erase(sound.values.begin(), sound.values.begin() + std::max<std::ptrdiff_t>(first * step - margin, 0));
}

}  // namespace

Voice::Voice() {
  flite_init();
  voice_ = register_cmu_us_slt(nullptr);
  if (!voice_) throw std::runtime_error("the voice can't be loaded");
}

Samples Voice::speak(const std::string& text) const {
  const std::unique_ptr<cst_wave, void (*)(cst_wave*)> wave(flite_text_to_wave(text.c_str(), voice_), delete_wave);
  if (!wave) throw std::runtime_error("the voice can't speak \"" + text + "\"");
  Samples sound{wave->sample_rate, {wave->samples, wave->samples + wave->num_samples}};
  trim(sound);
  return sound;
}
