#pragma once

#include "server/speech/Vocoder.h"

#include <memory>
#include <string>
#include <vector>

struct _HTS_Engine;

// Says the sounds of a sentence as the recorded person would from whom its model was made. It takes a while
// to load, and serves one thread at a time.
class Speaker {
 public:
  Speaker();

  // The labels are a Reader's. Only the first are heard; the last of them is a pause.
  Wave say(const std::vector<std::string>& labels, std::size_t heard);

 private:
  using Engine = std::unique_ptr<_HTS_Engine, void (*)(_HTS_Engine*)>;

  std::vector<double> lengths(const std::vector<std::string>& labels);
  std::vector<std::size_t> starts(std::size_t count) const;
  std::vector<Moment> moments() const;

  Engine engine_;
  Vocoder vocoder_;
};
