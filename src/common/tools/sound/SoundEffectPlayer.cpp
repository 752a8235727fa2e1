/*
 * Repeats a cycle of random delay, sound and count until the wanted number of turns is reached,
 * then sends SOUND_EFFECT_COMPLETE. The timer of PlayingSound leads to playSound, and the end of
 * the sound leads to completeLoop, which starts the next delay or ends the effect. A turn for
 * which no channel is free counts as well.
 */
#include "common/tools/sound/SoundEffectPlayer.h"

#include "common/tools/MathTools.h"
#include "common/tools/QMLogger.h"
#include "common/tools/events/CustomEvent.h"

namespace common {

namespace {

// So that an endless effect does not try again in every turn while too many sounds play.
constexpr double DELAY_WITHOUT_CHANNEL = 500;

}  // namespace

SoundEffectPlayer::SoundEffectPlayer(std::string uid)
    : uid_(uid.empty() ? "Sfx." + std::to_string(++UID_COUNT) : std::move(uid)),
      playing_({this, &SoundEffectPlayer::onSoundComplete}, {this, &SoundEffectPlayer::playSound}) {}

void SoundEffectPlayer::setupSoundEffectPlayer(const stage::Ref<stage::Sound>& sound, int numLoops,
                                               double minDelay, double maxDelay, double volume,
                                               double fadeInDur) {
  sound_ = sound;
  numLoops_ = numLoops;
  // Negative delays become 0 and the two are put in order: 5 and 2 give 2 to 5, so startDelay
  // waits 2000 to 5000 ms.
  std::tie(minDelayTime_, maxDelayTime_) = std::minmax({std::max(0.0, minDelay), std::max(0.0, maxDelay)});
  volume_ = volume;
  fadeInDur_ = fadeInDur;
  numLoopsCompleted_ = 0;
  isPaused_ = false;
  startDelay();
}

void SoundEffectPlayer::startDelay(double atLeast) {
  playing_.wait(std::max(atLeast, 1000 * MathTools::randomNumber(minDelayTime_, maxDelayTime_)));
}

void SoundEffectPlayer::playSound() {
  if (twFadeVolumeIn_) twFadeVolumeIn_->stop();
  if (!sound_) {
    QMLogger::error(QMError("Tried to play a sound effect but sound is NULL"));
    dispatchEvent(CustomEvent(SOUND_EFFECT_COMPLETE));
    return;
  }
  // A fading sound starts silent, and the tween raises it to volume_. Later turns start at full
  // volume.
  const bool fades = numLoopsCompleted_ == 0 && fadeInDur_ > 0;
  if (!playing_.play(sound_, 0, fades ? 0 : volume_)) return completeLoop(DELAY_WITHOUT_CHANNEL);
  if (fades) fadeIn();
}

void SoundEffectPlayer::fadeIn() {
  twFadeVolumeIn_ = stage::make<stage::Tween>(this, nullptr, fadeInDur_);
  twFadeVolumeIn_->define(
      "volume", [this] { return playing_.volume(); }, [this](double volume) { playing_.setVolume(volume); });
  twFadeVolumeIn_->setEasing(stage::easing::quinticIn);
  twFadeVolumeIn_->to("volume", volume_);
}

void SoundEffectPlayer::completeLoop(double delayAtLeast) {
  // Drops the finished channel, or a resume during the coming delay would play it again.
  playing_.stop();
  ++numLoopsCompleted_;
  // With numLoops 3, counts 1 and 2 lead to another delay and count 3 ends the effect. With 0 the
  // sound still gets its one turn.
  if (numLoops_ == INFINITE_LOOPS || numLoopsCompleted_ < numLoops_) return startDelay(delayAtLeast);
  dispatchEvent(CustomEvent(SOUND_EFFECT_COMPLETE));
}

void SoundEffectPlayer::pause() {
  isPaused_ = true;
  playing_.hold();
}

void SoundEffectPlayer::resume() {
  isPaused_ = false;
  goOn();
}

void SoundEffectPlayer::reactivate() {
  if (!isPaused_) goOn();
}

void SoundEffectPlayer::goOn() {
  if (!playing_.resume()) completeLoop(DELAY_WITHOUT_CHANNEL);
}

// Turns already counted stay counted, and a pause of this effect is lifted.
void SoundEffectPlayer::unmute() {
  isPaused_ = false;
  startDelay();
}

void SoundEffectPlayer::clearData() {
  if (twFadeVolumeIn_) twFadeVolumeIn_->stop();
  playing_.stop();
}

}  // namespace common
