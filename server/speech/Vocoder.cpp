#include "server/speech/Vocoder.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <random>

namespace {

constexpr std::size_t SIZE = 1024;  // of a spectrum; long enough for a moment to die away
constexpr std::size_t BINS = SIZE / 2 + 1;
constexpr double VOWELS_FROM = 300;  // all frequencies are in hertz
constexpr double VOWELS_TO = 1000;
constexpr double CLEAR_FROM = 2500;  // there lie the sounds that tell "cat" from "cap"
constexpr double CLEARER = 2;        // times as loud
constexpr double WHISPER = 0.7;      // or an s would hiss as loud as a vowel sounds
constexpr double BREATH_FROM = 3000;
constexpr double BREATH_FULL_FROM = 7000;
constexpr double FULL_BREATH = 0.8;

// Where a mel-cepstrum has the frequency; both in radians a sample.
double warped(double frequency, double warp) {
  return frequency + 2 * std::atan2(warp * std::sin(frequency), 1 - warp * std::cos(frequency));
}

// The model lets the lowest tone boom, most of all where a vowel turns into a hiss: it may be as loud as
// others.
void calmBass(std::vector<std::complex<double>>& filter, double binWidth) {
  const auto isLouder = [](const auto& one, const auto& other) { return one.real() < other.real(); };
  const auto vowels = filter.begin() + static_cast<std::ptrdiff_t>(VOWELS_FROM / binWidth);
  const auto end = filter.begin() + static_cast<std::ptrdiff_t>(VOWELS_TO / binWidth);
  const double highest = std::max_element(vowels, end, isLouder)->real();
  for (auto bass = filter.begin(); bass != vowels; ++bass) bass->real(std::min(bass->real(), highest));
}

}  // namespace

Vocoder::Vocoder(int rate, std::size_t step, std::size_t timbreSize, double warp)
    : rate_(rate), step_(step), timbre_(timbreSize), toSpectrum_(SIZE, false), toSound_(SIZE, true) {
  for (std::size_t bin = 0; bin < BINS; ++bin) {
    const double share = double(bin) / SIZE;
    const double angle = warped(2 * std::numbers::pi * share, warp);
    for (std::size_t i = 0; i < timbreSize; ++i) timbre_[i].push_back(std::polar(1.0, -double(i) * angle));
    const double frequency = share * rate;
    const double height = std::pow(frequency / CLEAR_FROM, 2);
    clearness_.push_back(std::log(CLEARER) * height / (1 + height));
    const double breath = (frequency - BREATH_FROM) / (BREATH_FULL_FROM - BREATH_FROM);
    breath_.push_back(FULL_BREATH * std::clamp(breath, 0.0, 1.0));
  }
  for (std::size_t i = 0; i < 2 * step; ++i)
    window_.push_back((1 - std::cos(std::numbers::pi * double(i) / double(step))) / 2);
}

Wave Vocoder::sound(const std::vector<Moment>& moments) const {
  const std::vector<Complex> all = source(moments);
  Wave wave{rate_, std::vector<double>((moments.size() + 1) * step_ + SIZE)};
  std::vector<Complex> sounds(SIZE);
  // The spectra of two moments become sound at once, as its real and its imaginary part.
  for (std::size_t i = 0; i < moments.size(); i += 2) {
    std::vector<Complex> both = filtered(&all[i * step_], moments[i]);
    if (i + 1 < moments.size()) {
      const std::vector<Complex> second = filtered(&all[(i + 1) * step_], moments[i + 1]);
      for (std::size_t bin = 0; bin < SIZE; ++bin)
        both[bin] += Complex(-second[bin].imag(), second[bin].real());
    }
    toSound_.transform(both.data(), sounds.data());
    for (std::size_t k = 0; k < SIZE; ++k) {
      wave.values[i * step_ + k] += sounds[k].real() / SIZE;
      wave.values[(i + 1) * step_ + k] += sounds[k].imag() / SIZE;
    }
  }
  wave.values.resize(moments.size() * step_);
  return wave;
}

// Pulses as the real part, hiss as the imaginary one; both are equally loud. Each moment reaches into the
// next.
std::vector<Vocoder::Complex> Vocoder::source(const std::vector<Moment>& moments) const {
  std::vector<Complex> source;
  std::minstd_rand random;
  std::uniform_real_distribution<double> hiss(-std::sqrt(3), std::sqrt(3));
  double phase = 0;
  for (std::size_t i = 0; i < (moments.size() + 1) * step_; ++i) {
    const double pitch = moments[std::min(i / step_, moments.size() - 1)].pitch;
    phase = pitch > 0 ? phase + pitch / rate_ : 1;
    const bool isPulse = pitch > 0 && phase >= 1;
    if (isPulse) phase -= 1;
    source.emplace_back(isPulse ? std::sqrt(rate_ / pitch) : 0, hiss(random));
  }
  return source;
}

std::vector<Vocoder::Complex> Vocoder::filtered(const Complex* source, const Moment& moment) const {
  std::vector<Complex> sound(SIZE);
  std::vector<Complex> spectrum(SIZE);
  std::transform(window_.begin(), window_.end(), source, sound.begin(), std::multiplies<>());
  toSpectrum_.transform(sound.data(), spectrum.data());
  const std::vector<Complex> mouth = filter(moment);
  std::vector<Complex> result(SIZE);
  for (std::size_t bin = 0; bin < BINS; ++bin) {
    const Complex one = spectrum[bin];
    const Complex other = std::conj(spectrum[(SIZE - bin) % SIZE]);
    const Complex pulses = (one + other) / 2.0;
    const Complex hiss = (one - other) * Complex(0, -0.5);
    const double breath = moment.pitch > 0 ? breath_[bin] : WHISPER;
    result[bin] = mouth[bin] * (std::sqrt(1 - breath * breath) * pulses + breath * hiss);
    if (bin > 0) result[SIZE - bin] = std::conj(result[bin]);
  }
  return result;
}

std::vector<Vocoder::Complex> Vocoder::filter(const Moment& moment) const {
  std::vector<Complex> filter(clearness_.begin(), clearness_.end());
  for (std::size_t i = 0; i < timbre_.size(); ++i)
    for (std::size_t bin = 0; bin < BINS; ++bin) filter[bin] += moment.timbre[i] * timbre_[i][bin];
  calmBass(filter, double(rate_) / SIZE);
  for (Complex& value : filter) value = std::exp(value);
  return filter;
}
