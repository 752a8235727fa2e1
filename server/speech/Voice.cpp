#include "server/speech/Voice.h"

#include "server/speech/Polish.h"
#include "server/speech/SoundLabel.h"
#include "server/speech/Turn.h"

#include <algorithm>
#include <future>
#include <regex>

namespace {

constexpr double BREATH = 0.4;  // seconds between two sentences
constexpr const char* UNHEARD = ", is what she wrote.";

// A sentence ends where a capital, a number or an opening quotation follows: "Help!" she said is one.
std::vector<std::string> sentencesOf(const std::string& text) {
  static const std::regex END("(?:[.!?]|\u2026)(?:[\"')]|\u201d|\u2019)*\\s+(?=[^a-z\\s])");
  std::vector<std::string> sentences;
  auto start = text.begin();
  for (std::sregex_iterator end(text.begin(), text.end(), END), none; end != none; ++end) {
    const auto next = text.begin() + end->position() + end->length();
    sentences.emplace_back(start, next);
    start = next;
  }
  sentences.emplace_back(start, text.end());
  return sentences;
}

bool isSingleWord(const std::string& text) { return text.find_first_of(".!?") == text.npos; }

}  // namespace

Voice::Voice() { free_.push_back(std::make_unique<Speaker>()); }

Samples Voice::speak(const std::string& text) const {
  if (isSingleWord(text)) {
    const Turn turn;
    return speakWord(text);
  }
  std::vector<std::future<Samples>> sentences;
  for (const std::string& sentence : sentencesOf(text)) {
    sentences.push_back(std::async(std::launch::async, [this, sentence] {
      const Turn turn;
      return speakSentence(sentence);
    }));
  }
  Samples all = sentences.front().get();
  for (std::size_t i = 1; i < sentences.size(); ++i) {
    const Samples sentence = sentences[i].get();
    all.values.resize(all.values.size() + static_cast<std::size_t>(BREATH * all.rate));
    all.values.insert(all.values.end(), sentence.values.begin(), sentence.values.end());
  }
  return all;
}

// The model was made of sentences, and gives a word alone as much variety as a whole one, which distorts it.
// So the word begins a sentence whose rest is not heard.
Samples Voice::speakWord(const std::string& word) const {
  const std::vector<std::string> labels = reader_.labels(word + UNHEARD);
  const auto pause = std::find_if(labels.rbegin() + 1, labels.rend(), isPause);
  return say(labels, static_cast<std::size_t>(labels.rend() - pause));
}

Samples Voice::speakSentence(const std::string& sentence) const {
  const std::vector<std::string> labels = reader_.labels(sentence);
  return say(labels, labels.size());
}

Samples Voice::say(const std::vector<std::string>& labels, std::size_t heard) const {
  std::unique_ptr<Speaker> speaker = takeSpeaker();
  Wave wave = speaker->say(labels, heard);
  giveBack(std::move(speaker));
  return polished(std::move(wave));
}

std::unique_ptr<Speaker> Voice::takeSpeaker() const {
  std::unique_lock lock(mutex_);
  if (free_.empty()) {
    lock.unlock();
    return std::make_unique<Speaker>();
  }
  std::unique_ptr<Speaker> speaker = std::move(free_.back());
  free_.pop_back();
  return speaker;
}

void Voice::giveBack(std::unique_ptr<Speaker> speaker) const {
  const std::lock_guard lock(mutex_);
  free_.push_back(std::move(speaker));
}
