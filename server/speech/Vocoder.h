#pragma once

#include "server/speech/Samples.h"

#include <complex>
#include <kissfft/kissfft.hh>
#include <vector>

// How a voice sounds for a few milliseconds.
struct Moment {
  double pitch;                // in hertz; 0 while the vocal cords are still
  std::vector<double> timbre;  // a mel-cepstrum
};

// Makes a wave of moments, as a throat does: the pulses of the vocal cords and the hiss of breath go through
// a filter, which is the mouth's shape. Belongs to a speaker.
class Vocoder {
 public:
  // A moment lasts for so many samples; the warp is that of the mel-cepstrum's frequencies.
  Vocoder(int rate, std::size_t step, std::size_t timbreSize, double warp);

  Wave sound(const std::vector<Moment>& moments) const;

 private:
  using Complex = std::complex<double>;

  std::vector<Complex> source(const std::vector<Moment>& moments) const;
  std::vector<Complex> filtered(const Complex* source, const Moment& moment) const;
  std::vector<Complex> filter(const Moment& moment) const;

  int rate_;
  std::size_t step_;
  std::vector<std::vector<Complex>> timbre_;  // what each of its values adds to the filter's logarithm
  std::vector<double> clearness_;             // is added to it as well
  std::vector<double> breath_;                // how much of a voiced sound is hiss, by frequency
  std::vector<double> window_;
  kissfft<double> toSpectrum_;
  kissfft<double> toSound_;
};
