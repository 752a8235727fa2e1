#pragma once

#include <cstdint>
#include <string>
#include <vector>

struct cst_voice_struct;

// Mono sound.
struct Samples {
  int rate;
  std::vector<std::int16_t> values;
};

// The school's speaker. May speak on several threads at once.
class Voice {
 public:
  Voice();

  // The text with a breath between its sentences, without the silence before and behind it.
  Samples speak(const std::string& text) const;

 private:
  Samples speakSentence(const std::string& sentence) const;

  cst_voice_struct* voice_;
};
