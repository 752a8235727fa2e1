#pragma once

#include "stage/sound/Sound.h"

namespace common {

// What a player has under way: a sound, a delay, or both. Held, they stand still, and they go on once,
// however often either is asked for: the app's way to the background and back is told by every screen. It
// belongs to its player and calls back nobody else.
class PlayingSound {
 public:
  using Ending = stage::Callback<stage::Event&>;

  // `onSoundEnd` is called when the sound has played to its end, `onDelayEnd` when the delay is over.
  PlayingSound(const Ending& onSoundEnd, const stage::Callback<>& onDelayEnd)
      : onSoundEnd_(onSoundEnd), onDelayEnd_(onDelayEnd) {}

  // In place of the sound before. False when too many sounds play already.
  bool play(const stage::Ref<stage::Sound>& sound, double start, double volume);
  // In place of the delay before, in ms; a sound that plays goes on.
  void wait(double delay);
  // Both of them; nothing is called any more.
  void stop();

  void hold();
  // False when a held sound could not go on since too many play.
  bool resume();

  double volume() const { return volume_; }
  void setVolume(double volume);
  // None while no sound is under way.
  const stage::SoundChannel* channel() const { return channel_; }

 private:
  void forgetWhatIsHeld();
  bool playFrom(double start);

  Ending onSoundEnd_;
  stage::Callback<> onDelayEnd_;
  stage::Ref<stage::Sound> sound_;
  stage::Ref<stage::SoundChannel> channel_;
  double volume_ = 1;
  double delay_ = 0;
  // 0 without a delay. A held one has been cancelled, and begins anew.
  std::uint64_t delayedCall_ = 0;
  bool held_ = false;
};

}  // namespace common
