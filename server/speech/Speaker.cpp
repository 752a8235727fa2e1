#include "server/speech/Speaker.h"

#include <HTS_engine.h>

#include <cmath>
#include <stdexcept>

namespace {

constexpr std::size_t TIMBRE = 0;  // the model's two streams
constexpr std::size_t PITCH = 1;
constexpr double LIVELINESS = 2;       // at 1 the pitch varies as little as that of somebody bored
constexpr double PAUSE_AT_END = 0.05;  // seconds
constexpr double SHORT_BREATH = 0.12;  // seconds more than the model pauses within a sentence
constexpr double TIME_UNITS = 1e7;     // of labels, in a second

void unload(HTS_Engine* engine) {
  HTS_Engine_clear(engine);
  delete engine;
}

HTS_Engine* loaded() {
  std::unique_ptr<HTS_Engine, void (*)(HTS_Engine*)> engine(new HTS_Engine, unload);
  HTS_Engine_initialize(engine.get());
  std::string model = SPEAKER_MODEL;
  char* models[] = {model.data()};
  if (!HTS_Engine_load(engine.get(), models, 1)) throw std::runtime_error("the speaker can't be loaded");
  HTS_Engine_set_gv_weight(engine.get(), PITCH, LIVELINESS);
  return engine.release();
}

Vocoder vocoderFor(HTS_Engine* engine) {
  return {static_cast<int>(HTS_Engine_get_sampling_frequency(engine)), HTS_Engine_get_fperiod(engine),
          engine->ms.stream[0][TIMBRE].vector_length, HTS_Engine_get_alpha(engine)};
}

bool isPause(const std::string& label) { return label.find("-pau+") != label.npos; }

// The labels with the times at which each sound starts and ends.
std::vector<std::string> timed(const std::vector<std::string>& labels, const std::vector<double>& lengths) {
  std::vector<std::string> timed;
  double end = 0;
  for (std::size_t i = 0; i < labels.size(); ++i) {
    const std::string start = std::to_string(std::llround(end));
    end += lengths[i] * TIME_UNITS;
    timed.push_back(start + ' ' + std::to_string(std::llround(end)) + ' ' + labels[i]);
  }
  return timed;
}

// Chooses the states of the model through which the speaker goes.
void choose(HTS_Engine* engine, std::vector<std::string> labels) {
  std::vector<char*> lines;
  for (std::string& label : labels) lines.push_back(label.data());
  if (!HTS_Engine_generate_state_sequence_from_strings(engine, lines.data(), lines.size())) {
    throw std::runtime_error("the speaker can't say " + labels.at(0));
  }
}

}  // namespace

Speaker::Speaker() : engine_(loaded(), unload), vocoder_(vocoderFor(engine_.get())) {}

Wave Speaker::say(const std::vector<std::string>& labels, double speed) {
  const std::vector<std::string> lines = timed(labels, lengths(labels, speed));
  const Engine sentence(engine_.get(), HTS_Engine_refresh);
  HTS_Engine_set_phoneme_alignment_flag(engine_.get(), TRUE);
  choose(engine_.get(), lines);
  if (!HTS_Engine_generate_parameter_sequence(engine_.get())) throw std::runtime_error("the speaker is mute");
  return vocoder_.sound(moments());
}

// How long the speaker takes for each sound, in seconds.
std::vector<double> Speaker::lengths(const std::vector<std::string>& labels, double speed) {
  const Engine sentence(engine_.get(), HTS_Engine_refresh);
  HTS_Engine_set_phoneme_alignment_flag(engine_.get(), FALSE);
  HTS_Engine_set_speed(engine_.get(), speed);
  choose(engine_.get(), labels);
  const double rate = double(HTS_Engine_get_sampling_frequency(engine_.get()));
  const double step = double(HTS_Engine_get_fperiod(engine_.get())) / rate;
  const std::size_t states = HTS_Engine_get_nstate(engine_.get());
  std::vector<double> lengths;
  for (std::size_t i = 0; i < labels.size(); ++i) {
    lengths.push_back(isPause(labels[i]) ? SHORT_BREATH : 0);
    for (std::size_t state = i * states; state < (i + 1) * states; ++state)
      lengths[i] += step * double(HTS_Engine_get_state_duration(engine_.get(), state));
  }
  lengths.front() = lengths.back() = PAUSE_AT_END;
  return lengths;
}

// The pitch has values only for moments that are voiced.
std::vector<Moment> Speaker::moments() const {
  const HTS_PStream& timbre = engine_->pss.pstream[TIMBRE];
  const HTS_PStream& pitch = engine_->pss.pstream[PITCH];
  std::vector<Moment> moments;
  std::size_t voiced = 0;
  for (std::size_t i = 0; i < engine_->pss.total_frame; ++i) {
    const double hertz = pitch.msd_flag[i] ? std::exp(pitch.par[voiced++][0]) : 0;
    moments.push_back({hertz, {timbre.par[i], timbre.par[i] + timbre.vector_length}});
  }
  return moments;
}
