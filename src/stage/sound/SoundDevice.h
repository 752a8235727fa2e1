#pragma once

#include <memory>

#include "stage/sound/Samples.h"

namespace stage {

// The machine's sound device. When there is none, or a silent one is asked for, sounds play unheard by the
// Clock.
class SoundDevice {
 public:
  static constexpr int PLACES = 64;

  explicit SoundDevice(bool silent);
  ~SoundDevice();

  bool silent() const { return !opened_; }
  // How much has been played since the start, sound or silence, in ms.
  double time() const;

  // The samples must live until the place is stopped.
  void start(int place, const Samples& samples, std::size_t firstFrame, int times, double volume);
  void stop(int place);
  void setVolume(int place, double volume);

 private:
  struct Opened;
  std::unique_ptr<Opened> opened_;
};

}  // namespace stage
