#pragma once

#include <string>
#include <vector>

namespace workshop {

// How a sound is made, as its text under art/sounds tells it; art/README.md describes the words.
// std::runtime_error when the text cannot be understood.
struct SoundRecipe {
  struct Layer {
    std::string source;  // "sine", "round", "bell", "wood", "buzz", "noise" or "crackle"
    double at = 0;
    double length = 0;  // 0: to the end
    double pitch = 440;
    double lastPitch = 440;
    double level = 1;
    double attack = 0.006;
    double ring = 0;  // 0: no fading
    double vibratoRate = 0;
    double vibratoDepth = 0;  // semitones
    double tremoloRate = 0;
    double tremoloDepth = 0;  // 0 to 1
    double width = 1;         // octaves, of noise and crackle
    double grains = 60;       // of crackle, a second
  };

  explicit SoundRecipe(const std::string& text);

  double length = 0;
  double softer = 0;  // dB below the common loudness
  double echoDelay = 0;
  double echoLevel = 0;
  bool loops = false;
  std::vector<Layer> layers;
};

}  // namespace workshop
