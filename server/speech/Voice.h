#pragma once

#include "server/speech/Reader.h"
#include "server/speech/Samples.h"
#include "server/speech/Speaker.h"

#include <memory>
#include <mutex>
#include <string>
#include <vector>

// The school's voice. May speak on several threads at once; each has a speaker of its own for that time.
class Voice {
 public:
  Voice();

  // The text with a breath between its sentences, without the silence before and behind it.
  Samples speak(const std::string& text) const;

 private:
  Samples speakWord(const std::string& word) const;
  Samples speakSentence(const std::string& sentence) const;
  Samples say(const std::vector<std::string>& labels, std::size_t heard) const;
  std::unique_ptr<Speaker> takeSpeaker() const;
  void giveBack(std::unique_ptr<Speaker> speaker) const;

  Reader reader_;
  mutable std::mutex mutex_;
  mutable std::vector<std::unique_ptr<Speaker>> free_;
};
