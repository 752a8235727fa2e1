#include "server/speech/Voice.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <regex>
#include <stdexcept>

extern "C" {
#include <flite/flite.h>
cst_voice* register_cmu_us_slt(const char* folder);
}

namespace {

constexpr double KEPT_SILENCE = 0.04;  // seconds on each side, so that words in a row don't run together
constexpr double BREATH = 0.4;         // seconds between two sentences
constexpr double SHORT_BREATH = 0.12;  // seconds more than the voice itself pauses at a comma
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

// The voice's own noise would begin and end with a click.
void fadeAtEnds(std::vector<std::int16_t>& values, std::ptrdiff_t length) {
  const std::ptrdiff_t last = static_cast<std::ptrdiff_t>(values.size()) - 1;
  for (std::ptrdiff_t i = 0; i < std::min(length, last / 2); ++i) {
    for (const std::ptrdiff_t place : {i, last - i}) {
      values[static_cast<std::size_t>(place)] =
          static_cast<std::int16_t>(values[static_cast<std::size_t>(place)] * i / length);
    }
  }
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
  fadeAtEnds(sound.values, margin);
  const auto [low, high] = std::minmax_element(sound.values.begin(), sound.values.end());
  const double peak = std::max(-double(*low), double(*high));
  const double gain = std::min(LOUDEST / *std::max_element(level.begin(), level.end()), HIGHEST / peak);
  for (std::int16_t& value : sound.values) value = static_cast<std::int16_t>(value * gain);
}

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

std::size_t samplesIn(double seconds, int rate) { return static_cast<std::size_t>(seconds * rate); }

// Where the voice pauses within the sentence, as places in its sound; the last comes first.
std::vector<std::size_t> pausesOf(cst_utterance* sentence, int rate) {
  std::vector<std::size_t> pauses;
  const cst_item* const last = relation_tail(utt_relation(sentence, "Segment"));
  for (const cst_item* sound = item_prev(last); sound && item_prev(sound); sound = item_prev(sound)) {
    if (std::string_view(item_feat_string(sound, "name")) != "pau") continue;
    const double middle = (item_feat_float(item_prev(sound), "end") + item_feat_float(sound, "end")) / 2;
    pauses.push_back(samplesIn(middle, rate));
  }
  return pauses;
}

constexpr const char* BEFORE_TIMING = "postlex_func";  // of the voice's steps, the last that chooses sounds
constexpr const char* OWN_STEP = "own_postlex_func";

// The last sound of the sentence, before the pause that ends it.
cst_item* lastSoundOf(cst_utterance* sentence) {
  return item_prev(relation_tail(utt_relation(sentence, "Segment")));
}

bool isT(const cst_item* sound) { return sound && std::string_view(item_feat_string(sound, "name")) == "t"; }

// The voice swallows a t at the end: "cat" would end like "can". It says the second of two.
cst_utterance* doubleLastT(cst_utterance* sentence) {
  val_uttfunc(feat_val(sentence->features, OWN_STEP))(sentence);
  cst_item* const last = lastSoundOf(sentence);
  if (!isT(last)) return sentence;
  cst_item* const second = item_append(last, nullptr);
  item_set_string(second, "name", "t");
  item_append(item_as(last, "SylStructure"), second);
  return sentence;
}

// Leaves of the first t only how the word closes for it.
void joinLastTs(cst_utterance* sentence, Samples& sound) {
  constexpr double CLOSING = 0.03;
  constexpr double BLENDING = 0.005;
  const cst_item* const first = item_prev(lastSoundOf(sentence));
  if (!isT(lastSoundOf(sentence)) || !isT(first)) return;
  const std::size_t start = samplesIn(item_feat_float(item_prev(first), "end") + CLOSING, sound.rate);
  const std::size_t end = samplesIn(item_feat_float(first, "end"), sound.rate);
  const std::size_t blending = samplesIn(BLENDING, sound.rate);
  if (start >= end || end > sound.values.size()) return;
  for (std::size_t i = 0; i < blending; ++i) {
    const double share = double(i) / double(blending);
    std::int16_t& value = sound.values[start - blending + i];
    value = static_cast<std::int16_t>((1 - share) * value + share * sound.values[end - blending + i]);
  }
  const auto begin = sound.values.begin();
  sound.values.erase(begin + static_cast<std::ptrdiff_t>(start), begin + static_cast<std::ptrdiff_t>(end));
}

}  // namespace

Voice::Voice() {
  flite_init();
  voice_ = register_cmu_us_slt(nullptr);
  if (!voice_) throw std::runtime_error("the voice can't be loaded");
}

Samples Voice::speak(const std::string& text) const {
  Samples all{0, {}};
  for (const std::string& sentence : sentencesOf(text)) {
    const Samples sound = speakSentence(sentence);
    if (!all.values.empty()) all.values.resize(all.values.size() + samplesIn(BREATH, sound.rate));
    all.rate = sound.rate;
    all.values.insert(all.values.end(), sound.values.begin(), sound.values.end());
  }
  return all;
}

Samples Voice::speakSentence(const std::string& sentence) const {
  const std::unique_ptr<cst_utterance, void (*)(cst_utterance*)> spoken(new_utterance(), delete_utterance);
  utt_set_input_text(spoken.get(), sentence.c_str());
  utt_init(spoken.get(), voice_);
  // A value of its own: that of the voice would be counted by all threads at once.
  feat_set(spoken->features, OWN_STEP, uttfunc_val(val_uttfunc(feat_val(spoken->features, BEFORE_TIMING))));
  feat_set(spoken->features, BEFORE_TIMING, uttfunc_val(doubleLastT));
  if (!utt_synth(spoken.get())) throw std::runtime_error("the voice can't speak \"" + sentence + "\"");
  const cst_wave* const wave = utt_wave(spoken.get());
  Samples sound{wave->sample_rate, {wave->samples, wave->samples + wave->num_samples}};
  joinLastTs(spoken.get(), sound);
  for (const std::size_t pause : pausesOf(spoken.get(), sound.rate)) {
    const auto place =
        sound.values.begin() + static_cast<std::ptrdiff_t>(std::min(pause, sound.values.size()));
    sound.values.insert(place, samplesIn(SHORT_BREATH, sound.rate), 0);
  }
  trim(sound);
  return sound;
}
