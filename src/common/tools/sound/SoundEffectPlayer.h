#pragma once

#include "common/tools/sound/PlayingSound.h"
#include "stage/time/Tween.h"

namespace common {

// Plays one sound effect a number of times, each time after a random delay. SoundManager makes one for every
// effect under way and drops it when it is complete.
class SoundEffectPlayer : public stage::EventDispatcher {
 public:
  static constexpr const char* SOUND_EFFECT_COMPLETE = "SoundEffectPlayer.soundEffectComplete";
  static constexpr int INFINITE_LOOPS = -1;

  // Without a uid it gets a new one.
  explicit SoundEffectPlayer(std::string uid = {});
  const std::string& uid() const { return uid_; }

  // Delays are whole seconds from the one to the other, in either order. `fadeInDur`, in seconds, is for the
  // first time only. What plays already goes on until the delay is over.
  void setupSoundEffectPlayer(const stage::Ref<stage::Sound>& sound, int numLoops, double minDelay,
                              double maxDelay, double volume, double fadeInDur);

  // For this effect alone.
  void pause();
  void resume();
  // The app goes to the background and comes back; a paused effect stays paused.
  void deactivate() { playing_.hold(); }
  void reactivate();

  void mute() { clearData(); }
  // The effect begins anew, with the times that are left.
  void unmute();
  void clearData();

 private:
  void startDelay(double atLeast = 0);
  void playSound();
  void fadeIn();
  void onSoundComplete() { completeLoop(0); }
  void completeLoop(double delayAtLeast);
  void goOn();

  static inline int UID_COUNT = 0;

  std::string uid_;
  stage::Ref<stage::Sound> sound_;
  int numLoops_ = 1;
  int numLoopsCompleted_ = 0;
  double minDelayTime_ = 0;
  double maxDelayTime_ = 0;
  double volume_ = 1;
  double fadeInDur_ = 0;
  bool isPaused_ = false;
  stage::Ref<stage::Tween> twFadeVolumeIn_;
  PlayingSound playing_;
};

}  // namespace common
