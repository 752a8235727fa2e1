#include "server/speech/Speaker.h"

#include <HTS_engine.h>

#include <cmath>
#include <stdexcept>

namespace {

constexpr std::size_t PITCH = 1;       // the model's second stream
constexpr double LIVELINESS = 2;       // at 1 the pitch varies as little as that of somebody bored
constexpr double PAUSE_AT_END = 0.05;  // seconds; the model's own would be cut off again
constexpr double SHORT_BREATH = 0.12;  // seconds more than the model pauses within a sentence
constexpr double TIME_UNITS = 1e7;     // in a second of a label

using Sentence = std::unique_ptr<HTS_Engine, void (*)(HTS_Engine*)>;  // is forgotten at the end

void unload(HTS_Engine* engine) {
  HTS_Engine_clear(engine);
  delete engine;
}

std::vector<char*> pointersTo(std::vector<std::string>& labels) {
  std::vector<char*> pointers;
  for (std::string& label : labels) pointers.push_back(label.data());
  return pointers;
}

bool isPause(const std::string& label) { return label.find("-pau+") != label.npos; }

// The labels with the time at which each sound starts and ends.
std::vector<std::string> timed(const std::vector<std::string>& labels, const std::vector<double>& lengths) {
  std::vector<std::string> timed;
  double time = 0;
  for (std::size_t i = 0; i < labels.size(); ++i) {
    const double start = time;
    time += lengths[i] * TIME_UNITS;
    timed.push_back(std::to_string(std::llround(start)) + ' ' + std::to_string(std::llround(time)) + ' ' +
                    labels[i]);
  }
  return timed;
}

}  // namespace

Speaker::Speaker() : engine_(new HTS_Engine, unload) {
  HTS_Engine_initialize(engine_.get());
  std::string model = SPEAKER_MODEL;
  char* models[] = {model.data()};
  if (!HTS_Engine_load(engine_.get(), models, 1)) throw std::runtime_error("the speaker can't be loaded");
  HTS_Engine_set_gv_weight(engine_.get(), PITCH, LIVELINESS);
}

Wave Speaker::say(const std::vector<std::string>& labels, double speed) {
  std::vector<std::string> lines = timed(labels, lengths(labels, speed));
  const Sentence sentence(engine_.get(), HTS_Engine_refresh);
  HTS_Engine_set_phoneme_alignment_flag(engine_.get(), TRUE);
  if (!HTS_Engine_synthesize_from_strings(engine_.get(), pointersTo(lines).data(), lines.size())) {
    throw std::runtime_error("the speaker can't say " + labels.at(0));
  }
  Wave wave{static_cast<int>(HTS_Engine_get_sampling_frequency(engine_.get())), {}};
  wave.values.resize(HTS_Engine_get_nsamples(engine_.get()));
  for (std::size_t i = 0; i < wave.values.size(); ++i)
    wave.values[i] = HTS_Engine_get_generated_speech(engine_.get(), i);
  return wave;
}

// How long the speaker takes for each sound, in seconds.
std::vector<double> Speaker::lengths(const std::vector<std::string>& labels, double speed) {
  HTS_Engine* const engine = engine_.get();
  std::vector<std::string> lines = labels;
  const Sentence sentence(engine, HTS_Engine_refresh);
  HTS_Engine_set_phoneme_alignment_flag(engine, FALSE);
  HTS_Engine_set_speed(engine, speed);
  if (!HTS_Engine_generate_state_sequence_from_strings(engine, pointersTo(lines).data(), lines.size())) {
    throw std::runtime_error("the speaker can't say " + labels.at(0));
  }
  const double frame =
      double(HTS_Engine_get_fperiod(engine)) / double(HTS_Engine_get_sampling_frequency(engine));
  const std::size_t states = HTS_Engine_get_nstate(engine);
  std::vector<double> lengths(labels.size());
  for (std::size_t i = 0; i < labels.size() * states; ++i)
    lengths[i / states] += frame * double(HTS_Engine_get_state_duration(engine, i));
  for (std::size_t i = 1; i + 1 < labels.size(); ++i)
    if (isPause(labels[i])) lengths[i] += SHORT_BREATH;
  lengths.front() = lengths.back() = PAUSE_AT_END;
  return lengths;
}
