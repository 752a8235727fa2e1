#pragma once

#include <filesystem>
#include <vector>

#include "workshop/SoundRecipe.h"

namespace workshop {

// One channel of sound at 44,100 samples a second.
class Samples {
 public:
  static constexpr int RATE = 44100;
  static constexpr double COMMON_LOUDNESS = -24;  // dB, of the loudest fifth of a second
  static constexpr double HIGHEST_PEAK = -2;      // dB

  // Plays the recipe at the common loudness, with soft ends.
  static Samples play(const SoundRecipe& recipe);
  static Samples readWav(const std::filesystem::path& file);
  void writeWav(const std::filesystem::path& file) const;

  double seconds() const { return double(values_.size()) / RATE; }
  // As the ear takes it: the standard weighting of the pitches, over the loudest fifth of a second.
  double loudness() const;
  double peak() const;
  // The greatest level in the first and the last quarter of a millisecond, in dB.
  double edge() const;

 private:
  void add(const SoundRecipe::Layer& layer);
  void echo(double delay, double level);
  void joinEnds();
  void softenEnds();
  void roundPeaks();
  void amplify(double decibels);

  std::vector<float> values_;
};

}  // namespace workshop
