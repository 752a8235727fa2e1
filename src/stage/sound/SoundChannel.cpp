#include "stage/sound/SoundChannel.h"

#include "stage/sound/Mixer.h"
#include "stage/sound/Sound.h"

namespace stage {

namespace {

// Far less than one sample; sums of times may be off by so much.
constexpr double HAIR = 0.001;

}  // namespace

SoundChannel::SoundChannel(Sound* sound, int place, double start, int times, double volume)
    : sound_(sound),
      place_(place),
      start_(std::clamp(start, 0.0, sound->length())),
      times_(std::max(1, times)),
      volume_(volume) {
  const auto firstFrame = static_cast<std::size_t>(start_ * Samples::RATE / 1000);
  SoundDevice& device = Mixer::instance().device();
  device.start(place_, sound->samples(), firstFrame, times_, volume_);
  // Read last: a device that went on meanwhile makes the end a little late, never cut off.
  beginning_ = device.time();
}

SoundChannel::~SoundChannel() = default;

void SoundChannel::stop() {
  if (!playing_) return;
  stoppedAt_ = position();
  playing_ = false;
  Mixer::instance().free(place_);
}

double SoundChannel::position() const {
  if (!playing_) return stoppedAt_;
  return ended() ? sound_->length() : start_ + std::fmod(played(), sound_->length() - start_);
}

void SoundChannel::setVolume(double volume) {
  volume_ = volume;
  if (playing_) Mixer::instance().device().setVolume(place_, volume);
}

bool SoundChannel::ended() const { return played() + HAIR >= (sound_->length() - start_) * times_; }

double SoundChannel::played() const { return Mixer::instance().device().time() - beginning_; }

}  // namespace stage
