#pragma once

#include <array>

#include "stage/events/Ref.h"
#include "stage/sound/SoundChannel.h"
#include "stage/sound/SoundDevice.h"
#include "stage/time/Service.h"

namespace stage {

// Plays all sounds. Their ends come with the results of the turn, with or without a sound device.
class Mixer : public Service<Mixer> {
 public:
  // A silent mixer uses no device; with a driven clock it must be one.
  explicit Mixer(bool silent);
  ~Mixer();

  bool silent() const { return device_.silent(); }
  SoundDevice& device() { return device_; }

 private:
  friend class Sound;
  friend class SoundChannel;

  Ref<SoundChannel> play(Sound* sound, double start, int times, double volume);
  void free(int place);
  void hearEnds();

  SoundDevice device_;
  std::array<Ref<SoundChannel>, SoundDevice::PLACES> places_;
};

}  // namespace stage
