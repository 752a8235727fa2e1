/*
 * Turns a parsed recipe into one channel of sound, measures it, and moves it to and from WAV
 * files. Each layer is computed sample by sample, as overtones or as filtered noise, and added
 * into the shared values_; echo, ends, peaks and loudness are then worked over the whole buffer in
 * that order. The measures read the same buffer, and the later steps depend on them: rounding
 * takes its ceiling from the loudness, and the final gain takes its limit from the peak. A change
 * to an early step therefore shifts what the later ones do.
 */
#include "workshop/Samples.h"

#include <fstream>
#include <numbers>
#include <stdexcept>

namespace workshop {
namespace {

constexpr double TURN = 2 * std::numbers::pi;
constexpr double FADE_IN = 0.003, FADE_OUT = 0.02;

// Second-order filter; the coefficients of the denominator stand last.
struct Filter {
  double b0, b1, b2, a1, a2;
  double x1 = 0, x2 = 0, y1 = 0, y2 = 0;

  // The older values must move before the newer ones overwrite them. Because the filter remembers,
  // every measurement needs a fresh one.
  double operator()(double x) {
    const double y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1, x1 = x, y2 = y1, y1 = y;
    return y;
  }
};

// The two filters of the standard loudness measure: the head lifts the high notes, the ear ignores the
// lowest.
Filter headFilter() {
  // Dividing by a0 makes the factor of y itself 1, so it need not be stored. The lowest notes pass
  // with gain 1, the highest with `high`, about 1.585.
  const double k = std::tan(std::numbers::pi * 1681.974451 / Samples::RATE), q = 0.7071752370;
  const double high = std::pow(10, 3.999843854 / 20), band = std::pow(high, 0.4996667742),
               a0 = 1 + k / q + k * k;
  return {(high + band * k / q + k * k) / a0, 2 * (k * k - high) / a0, (high - band * k / q + k * k) / a0,
          2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0};
}

Filter lowCut() {
  const double k = std::tan(std::numbers::pi * 38.13547088 / Samples::RATE), q = 0.5003270373,
               a0 = 1 + k / q + k * k;
  // 1, -2 and 1 add up to 0, so a constant offset is removed entirely.
  return {1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0};
}

double decibels(double amplitude) { return 20 * std::log10(std::max(amplitude, 1e-9)); }

struct Partial {
  // The pitch is a multiple of the layer's pitch, not a frequency.
  double pitch, level, fading;
};

// The overtones of each tone: their pitch, level, and how much faster they fade.
const std::map<std::string_view, std::vector<Partial>> OVERTONES = {
    {"sine", {{1, 1, 1}}},
    {"round", {{1, 1, 1}, {2, 0.25, 1.5}, {3, 0.1, 2}}},
    {"bell", {{1, 1, 1}, {2, 0.35, 1.4}, {3.01, 0.2, 2.2}, {4.17, 0.1, 3}}},
    {"wood", {{1, 1, 1}, {2.57, 0.4, 2.5}, {4.95, 0.15, 5}}},
    {"buzz", {{1, 1, 1}, {2, 0.5, 1}, {3, 0.33, 1}, {4, 0.25, 1}, {5, 0.2, 1}, {6, 0.16, 1}}}};

// Noise around one pitch, steady or in single grains, the same at every build. Its strength doesn't depend on
// pitch, width and grains.
class Noise {
 public:
  // The seed comes from pitch and start alone, so an unchanged layer sounds the same each time.
  // For crackle, grains_ is the chance of a grain in one sample: 60 a second give 60 / 44100,
  // about 0.0014. A width of 1 gives a damping of about 0.707.
  explicit Noise(const SoundRecipe::Layer& layer)
      : state_(std::uint64_t(layer.pitch * 1000 + layer.at * 1e6)),
        grains_(layer.source == "crackle" ? std::min(1.0, layer.grains / Samples::RATE) : 1),
        damping_(std::clamp(2 * std::sinh(layer.width * 0.34657), 0.01, 1.5)) {}

  double next(double pitch) {
    // The cap at 6300 Hz holds f at about 0.87 or less, where the feedback below stays stable for
    // every damping that the constructor allows.
    const double centre = std::min(pitch, Samples::RATE / 7.0) / Samples::RATE;
    const double f = 2 * std::sin(std::numbers::pi * centre);
    double value = random() < grains_ ? 2 * random() - 1 : 0;
    for (Band& band : bands_) {
      band.low += f * band.value;
      band.value += f * (value - band.low - damping_ * band.value);
      value = damping_ * band.value;
    }
    // Narrow, low or sparse noise carries less energy, and this factor makes up for it: a quarter
    // of the grains doubles it.
    return value * std::sqrt(1 / (damping_ * grains_ * std::numbers::pi * centre)) * 1.2;
  }

 private:
  double random() {
    // The product is meant to wrap around at 64 bits. The upper 53 bits, as many as a double holds
    // exactly, become a number from 0 up to but not including 1.
    state_ = state_ * 6364136223846793005u + 1442695040888963407u;
    return double(state_ >> 11) / double(1ull << 53);
  }

  std::uint64_t state_;
  double grains_;
  double damping_;
  // Two in a row keep the hiss away.
  struct Band {
    double low = 0, value = 0;
  } bands_[2];
};

// At speed 1 the level falls to about 0.37 after `ring` seconds; at speed 2 it takes half as long.
// A ring of 0 skips the division and the fading.
double fading(const SoundRecipe::Layer& layer, double time, double speed) {
  return layer.ring > 0 ? std::exp(-time * speed / layer.ring) : 1;
}

double tone(const std::vector<Partial>& partials, const SoundRecipe::Layer& layer, double pitch, double phase,
            double time) {
  double value = 0;
  // Overtones from 17,640 Hz up are left out, since those above half the sample rate would fold
  // back as false low tones. At a pitch of 5000, "buzz" keeps 5000, 10000 and 15000.
  for (const auto& partial : partials)
    if (pitch * partial.pitch < Samples::RATE / 2.5)
      value += partial.level * std::sin(phase * partial.pitch) * fading(layer, time, partial.fading);
  return value;
}

template <class T>
void put(std::ostream& out, T value) {
  // The size of T decides how many bytes go out, so callers name the type or cast to it. The bytes
  // keep the machine's order, which suits WAV on little-endian machines.
  out.write(reinterpret_cast<const char*>(&value), sizeof value);
}

}  // namespace

// The echo comes before the ends are treated, as it would otherwise sound on through the fade.
// Joining the ends drops an eighth, so a looping recipe of 8 s gives 7 s. Peaks are rounded before
// the gain, which they would otherwise limit. Below -120 dB nothing is raised, so a recipe without
// tones stays silent.
Samples Samples::play(const SoundRecipe& recipe) {
  Samples samples;
  samples.values_.resize(size_t(std::lround(recipe.length * RATE)));
  for (const auto& layer : recipe.layers) samples.add(layer);
  if (recipe.echoDelay > 0) samples.echo(recipe.echoDelay, recipe.echoLevel);
  if (recipe.loops)
    samples.joinEnds();
  else
    samples.softenEnds();
  samples.roundPeaks();
  if (samples.peak() > -120) samples.amplify(COMMON_LOUDNESS - recipe.softer - samples.loudness());
  return samples;
}

void Samples::add(const SoundRecipe::Layer& layer) {
  // A start beyond the end leaves no room; the loop then never runs and nothing is divided by the
  // zero length.
  const size_t first = std::min(values_.size(), size_t(std::max(0.0, layer.at) * RATE));
  const double room = double(values_.size() - first) / RATE;
  const double length = layer.length > 0 ? std::min(layer.length, room) : room;
  const double release = std::min(0.02, length / 4);
  const auto partials = OVERTONES.find(layer.source);
  Noise noise(layer);
  double phase = 0;
  for (size_t i = 0; i < size_t(length * RATE); ++i) {
    const double time = double(i) / RATE;
    const double bend = layer.vibratoDepth * std::sin(TURN * layer.vibratoRate * time) / 12;
    // The glide is even to the ear: from 220 to 880 it passes 440 halfway. The vibrato's semitones
    // are divided by 12 because exp2 counts in octaves.
    const double pitch =
        layer.pitch * std::pow(layer.lastPitch / layer.pitch, time / length) * std::exp2(bend);
    // The phase is summed up because the pitch changes on the way; pitch times time would bend
    // wrongly. It must not be wrapped at a full turn, or overtones such as 3.01 would jump.
    phase += TURN * pitch / RATE;
    const double value = partials == OVERTONES.end() ? noise.next(pitch) * fading(layer, time, 1)
                                                     : tone(partials->second, layer, pitch, phase, time);
    // The smallest of full level, rise and release wins. With an attack of 0.006 the level is half
    // at 0.003 s; the lower bound avoids dividing by an attack of 0.
    const double swell = std::min({1.0, time / std::max(layer.attack, 1e-4), (length - time) / release});
    const double tremolo = 1 - layer.tremoloDepth * (0.5 - 0.5 * std::cos(TURN * layer.tremoloRate * time));
    values_[first + i] += float(value * layer.level * swell * tremolo);
  }
}

void Samples::echo(double delay, double level) {
  // Working forwards in place lets each echo echo again: a level of 0.5 returns as 0.5, 0.25,
  // 0.125. The cap of 0.9 keeps a level above 1 from growing without end, and a distance of 0
  // would add a sample to itself.
  const size_t distance = std::max<size_t>(1, size_t(delay * RATE));
  for (size_t i = distance; i < values_.size(); ++i)
    values_[i] += float(std::min(level, 0.9)) * values_[i - distance];
}

// The last eighth fades into what the beginning would have followed, so that the loop has no seam.
void Samples::joinEnds() {
  const size_t overlap = values_.size() / 8, kept = values_.size() - overlap;
  for (size_t i = 0; i < overlap; ++i) {
    // Of 800 samples 700 are kept, and the new sample 0 is the old 700, which followed the new
    // last one, 699. The squares of the two weights add up to 1, so the strength holds through the
    // blend.
    const double part = double(i) / overlap;
    values_[i] = float(values_[i] * std::sqrt(part) + values_[kept + i] * std::sqrt(1 - part));
  }
  values_.resize(kept);
}

void Samples::softenEnds() {
  // A quarter of the sound at most goes to each fade, so that they never overlap in a very short
  // one. Both curves begin at 0, so the outermost samples become silent.
  const size_t in = std::min(values_.size() / 4, size_t(FADE_IN * RATE));
  const size_t out = std::min(values_.size() / 4, size_t(FADE_OUT * RATE));
  const auto curve = [](size_t i, size_t length) {
    return float(0.5 - 0.5 * std::cos(TURN / 2 * i / length));
  };
  for (size_t i = 0; i < in; ++i) values_[i] *= curve(i, in);
  for (size_t i = 0; i < out; ++i) values_[values_.size() - 1 - i] *= curve(i, out);
}

// Single high peaks would keep the whole sound quieter than the others.
void Samples::roundPeaks() {
  // That is 21 dB above the loudness, so after the gain to -24 dB the ceiling lies near -3, with
  // about 1 dB to spare. tanh leaves quiet samples nearly as they are and brings none above the
  // ceiling.
  const double room = HIGHEST_PEAK - COMMON_LOUDNESS - 1;
  const float ceiling = float(std::pow(10, (loudness() + room) / 20));
  for (float& value : values_) value = ceiling * std::tanh(value / ceiling);
}

void Samples::amplify(double amount) {
  // The peak has the last word: at a peak of -10 dB, a wish for 12 dB more gets only 8.
  const float factor = float(std::pow(10, std::min(amount, HIGHEST_PEAK - peak()) / 20));
  for (float& value : values_) value *= factor;
}

double Samples::peak() const {
  float highest = 0;
  for (const float value : values_) highest = std::max(highest, std::abs(value));
  return decibels(highest);
}

double Samples::loudness() const {
  Filter head = headFilter(), cut = lowCut();
  // energy[i] is the sum over the first i samples, so any window costs one subtraction.
  std::vector<double> energy{0};
  for (const float value : values_) {
    const double heard = cut(head(value));
    energy.push_back(energy.back() + heard * heard);
  }
  const size_t window = RATE / 5;
  // A sound shorter than the window of 8820 samples counts whole but is still divided by the full
  // window, so half a window reads about 3 dB lower.
  double loudest = energy[std::min(window, energy.size() - 1)];
  for (size_t i = window; i < energy.size(); ++i) loudest = std::max(loudest, energy[i] - energy[i - window]);
  return -0.691 + 10 * std::log10(std::max(loudest / window, 1e-18));
}

double Samples::edge() const {
  // 11 samples, or fewer if the sound is shorter.
  const size_t moment = std::min<size_t>(RATE / 4000, values_.size());
  float highest = 0;
  for (size_t i = 0; i < moment; ++i)
    highest = std::max({highest, std::abs(values_[i]), std::abs(values_[values_.size() - 1 - i])});
  return decibels(highest);
}

void Samples::writeWav(const std::filesystem::path& file) const {
  std::ofstream out(file, std::ios::binary);
  const auto bytes = std::uint32_t(values_.size() * 2);
  // The header takes 44 bytes, and readWav() relies on that. The first size counts all that
  // follows it: 36 bytes of header and two for each sample.
  out << "RIFF", put<std::uint32_t>(out, 36 + bytes), out << "WAVEfmt ";
  put<std::uint32_t>(out, 16), put<std::uint16_t>(out, 1), put<std::uint16_t>(out, 1);
  put<std::uint32_t>(out, RATE), put<std::uint32_t>(out, RATE * 2), put<std::uint16_t>(out, 2),
      put<std::uint16_t>(out, 16);
  out << "data", put<std::uint32_t>(out, bytes);
  // Clamping comes first, as a value beyond 1 would not fit into 16 bits.
  for (const float value : values_)
    put(out, std::int16_t(std::lround(std::clamp(value, -1.0f, 1.0f) * 32767)));
  // Writes are buffered, so a full disk may show only at the flush.
  if (!out.flush()) throw std::runtime_error("cannot write " + file.string());
}

Samples Samples::readWav(const std::filesystem::path& file) {
  std::ifstream in(file, std::ios::binary);
  // The header is skipped unread, so the file must have the layout of writeWav(). A file that
  // cannot be opened yields no samples and ends in the exception below.
  in.seekg(44);
  Samples samples;
  for (std::int16_t value; in.read(reinterpret_cast<char*>(&value), sizeof value);)
    samples.values_.push_back(float(value) / 32767);
  if (samples.values_.empty()) throw std::runtime_error("no sound in " + file.string());
  return samples;
}

}  // namespace workshop
