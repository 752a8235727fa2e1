/*
 * Runs one sound channel and one timer side by side and can freeze both. A hold stops them but
 * keeps the channel and the timer's id as marks of what to start again. A new sound or delay
 * during a hold drops both marks first, so a later resume cannot bring back what was replaced.
 */
#include "common/tools/sound/PlayingSound.h"

#include "stage/time/Timers.h"

namespace common {

bool PlayingSound::play(const stage::Ref<stage::Sound>& sound, double start, double volume) {
  forgetWhatIsHeld();
  sound_ = sound;
  volume_ = volume;
  return playFrom(start);
}

bool PlayingSound::playFrom(double start) {
  if (channel_) channel_->stop();
  channel_ = sound_->play(start, 1, volume_);
  if (!channel_) return false;
  channel_->bindTo(onDelayEnd_.owner());
  channel_->addEventListener(stage::Event::SOUND_COMPLETE, onSoundEnd_);
  return true;
}

void PlayingSound::wait(double delay) {
  forgetWhatIsHeld();
  stage::Timers::instance().cancel(delayedCall_);
  delay_ = delay;
  delayedCall_ = stage::Timers::instance().callLater(delay, {onDelayEnd_.owner(), [this] {
                                                               // Zeroed before the call, since the callback may
                                                               // itself start a new delay whose id must stay.
                                                               delayedCall_ = 0;
                                                               onDelayEnd_();
                                                             }});
}

void PlayingSound::stop() {
  if (channel_) channel_->stop();
  channel_ = nullptr;
  stage::Timers::instance().cancel(std::exchange(delayedCall_, 0));
  held_ = false;
}

void PlayingSound::forgetWhatIsHeld() {
  if (held_) stop();
}

void PlayingSound::hold() {
  held_ = true;
  if (channel_) channel_->stop();
  stage::Timers::instance().cancel(delayedCall_);
}

bool PlayingSound::resume() {
  // The flag must fall before wait() is called, which would otherwise take the channel for held
  // and drop it.
  if (!std::exchange(held_, false)) return true;
  if (delayedCall_) wait(delay_);
  // The stopped channel still tells where to go on. The delay, by contrast, runs again in full.
  return !channel_ || playFrom(channel_->position());
}

void PlayingSound::setVolume(double volume) {
  volume_ = volume;
  if (channel_) channel_->setVolume(volume);
}

}  // namespace common
