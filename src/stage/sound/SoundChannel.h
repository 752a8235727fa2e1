#pragma once

#include "stage/events/EventDispatcher.h"

namespace stage {

class Sound;

// One playing of a sound. It sends Event::SOUND_COMPLETE at its natural end, none after stop(), and keeps
// itself alive until then, unless it is bound to an owner: then it falls silent when the owner ends its
// bonds.
class SoundChannel : public EventDispatcher {
 public:
  SoundChannel(Sound* sound, int place, double start, int times, double volume);
  ~SoundChannel() override;

  void bindTo(const Object* owner) { bond_ = Bond(owner), bound_ = true; }

  void stop();
  bool playing() const { return playing_; }
  // In ms from the start of the sound, not of the playing. After the end it is the sound's length, after
  // stop() the place where it stopped.
  double position() const;
  // 0 to 1.
  double volume() const { return volume_; }
  void setVolume(double volume);

 private:
  friend class Mixer;

  bool wanted() const { return !bound_ || bond_.holds(); }
  bool ended() const;
  double played() const;

  Ref<Sound> sound_;
  int place_;
  double start_;
  int times_;
  double volume_;
  double beginning_ = 0;
  double stoppedAt_ = 0;
  bool playing_ = true;
  bool bound_ = false;
  Bond bond_;
};

}  // namespace stage
