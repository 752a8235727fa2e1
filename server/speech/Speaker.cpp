#include "server/speech/Speaker.h"

#include "server/speech/SoundLabel.h"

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
constexpr double RISE = 0.8;           // octaves; the model lets a question fall by a third of that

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

// In the last syllable of a phrase the model knows one short vowel, which lies between those of "pig", "peg"
// and "pug". With one more syllable to come it tells them apart.
std::vector<std::string> withClearVowels(std::vector<std::string> labels) {
  for (std::string& label : labels) {
    const std::size_t syllablesToCome = label.find("-1#");
    if (syllablesToCome != label.npos && isVowel(label)) label.replace(syllablesToCome, 3, "-2#");
  }
  return labels;
}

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

// Who asks for yes or no raises the voice from the last stressed vowel to the end.
void raiseQuestions(std::vector<Moment>& moments, const std::vector<std::string>& labels,
                    const std::vector<std::size_t>& starts) {
  const std::string tone = std::string("|") + RISING_TONE;
  for (std::size_t end = 1; end < labels.size(); ++end) {
    if (!isPause(labels[end]) || labels[end - 1].find(tone) == tone.npos) continue;
    std::size_t vowel = end - 1;
    while (vowel > 0 && !(isVowel(labels[vowel]) && isStressed(labels[vowel]))) --vowel;
    const double length = double(starts[end] - starts[vowel]);
    for (std::size_t at = starts[vowel]; at < starts[end]; ++at)
      moments[at].pitch *= std::exp2(RISE * double(at - starts[vowel]) / length);
  }
}

}  // namespace

Speaker::Speaker() : engine_(loaded(), unload), vocoder_(vocoderFor(engine_.get())) {}

Wave Speaker::say(const std::vector<std::string>& labels, std::size_t heard) {
  std::vector<double> lengths = this->lengths(labels);
  lengths[heard - 1] = PAUSE_AT_END;
  const Engine sentence(engine_.get(), HTS_Engine_refresh);
  HTS_Engine_set_phoneme_alignment_flag(engine_.get(), TRUE);
  choose(engine_.get(), timed(withClearVowels(labels), lengths));
  if (!HTS_Engine_generate_parameter_sequence(engine_.get())) throw std::runtime_error("the speaker is mute");
  const std::vector<std::size_t> starts = this->starts(labels.size());
  std::vector<Moment> moments = this->moments();
  raiseQuestions(moments, labels, starts);
  moments.resize(starts[heard]);
  return vocoder_.sound(moments);
}

// How long the speaker takes for each sound, in seconds.
std::vector<double> Speaker::lengths(const std::vector<std::string>& labels) {
  const Engine sentence(engine_.get(), HTS_Engine_refresh);
  HTS_Engine_set_phoneme_alignment_flag(engine_.get(), FALSE);
  choose(engine_.get(), labels);
  const double rate = double(HTS_Engine_get_sampling_frequency(engine_.get()));
  const double step = double(HTS_Engine_get_fperiod(engine_.get())) / rate;
  const std::vector<std::size_t> starts = this->starts(labels.size());
  std::vector<double> lengths;
  for (std::size_t i = 0; i < labels.size(); ++i)
    lengths.push_back(step * double(starts[i + 1] - starts[i]) + (isPause(labels[i]) ? SHORT_BREATH : 0));
  lengths.front() = lengths.back() = PAUSE_AT_END;
  return lengths;
}

// The moments at which the chosen sounds start, and the end of the last.
std::vector<std::size_t> Speaker::starts(std::size_t count) const {
  const std::size_t states = HTS_Engine_get_nstate(engine_.get());
  std::vector<std::size_t> starts{0};
  for (std::size_t state = 0; state < count * states; ++state) {
    if (state % states == 0) starts.push_back(starts.back());
    starts.back() += HTS_Engine_get_state_duration(engine_.get(), state);
  }
  return starts;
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
