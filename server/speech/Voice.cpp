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

constexpr double KEPT_SILENCE = 0.04;  // seconds on each side, so that words in a row don't run together
constexpr double WINDOW_LENGTH = 0.01;
constexpr double SILENCE = 80;     // the voice's own noise stays below, the f of "leaf" above
constexpr double LOUDEST = 9000;   // every text is made as loud as the others
constexpr double HIGHEST = 30000;  // a sample beyond would be near its limit

double loudness(const std::vector<std::int16_t>& values, std::size_t start, std::size_t length) {
  double sum = 0;
  for (std::size_t i = start; i < std::min(start + length, values.size()); ++i)
    sum += double(values[i]) * values[i];
  return std::sqrt(sum / static_cast<double>(length));
}

std::vector<double> levels(const Samples& sound, std::size_t window) {
  std::vector<double> levels;
  for (std::size_t i = 0; i < sound.values.size(); i += window)
    levels.push_back(loudness(sound.values, i, window));
  return levels;
}

// Cuts off the silence before and behind the text, and evens out how loud it is.
void trim(Samples& sound) {
  const std::size_t window = static_cast<std::size_t>(WINDOW_LENGTH * sound.rate);
  const std::vector<double> level = levels(sound, window);
  const auto isHeard = [](double value) { return value > SILENCE; };
  const auto first = std::find_if(level.begin(), level.end(), isHeard) - level.begin();
  const auto last = level.rend() - std::find_if(level.rbegin(), level.rend(), isHeard);
  if (first >= last) return;
  const auto margin = static_cast<std::ptrdiff_t>(KEPT_SILENCE * sound.rate);
  const auto size = static_cast<std::ptrdiff_t>(sound.values.size());
  const auto step = static_cast<std::ptrdiff_t>(window);
  sound.values.erase(sound.values.begin() + std::min(last * step + margin, size), sound.values.end());
  sound.values.erase(sound.values.begin(),
                     sound.values.begin() + std::max<std::ptrdiff_t>(first * step - margin, 0));
  const auto [low, high] = std::minmax_element(sound.values.begin(), sound.values.end());
  const double peak = std::max(-double(*low), double(*high));
  const double gain = std::min(LOUDEST / *std::max_element(level.begin(), level.end()), HIGHEST / peak);
  for (std::int16_t& value : sound.values) value = static_cast<std::int16_t>(value * gain);
}

}  // namespace

Voice::Voice() {
  flite_init();
  voice_ = register_cmu_us_slt(nullptr);
  if (!voice_) throw std::runtime_error("the voice can't be loaded");
}

Samples Voice::speak(const std::string& text) const {
  const std::unique_ptr<cst_wave, void (*)(cst_wave*)> wave(flite_text_to_wave(text.c_str(), voice_),
                                                            delete_wave);
  if (!wave) throw std::runtime_error("the voice can't speak \"" + text + "\"");
  Samples sound{wave->sample_rate, {wave->samples, wave->samples + wave->num_samples}};
  trim(sound);
  return sound;
}
