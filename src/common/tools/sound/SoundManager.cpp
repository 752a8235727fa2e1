/*
 * Keeps sounds by key and one player for each effect under way, and passes voices to a single
 * voice player. An effect's player stays in the list until it reports its end or is cleared, so
 * pausing and muting reach it there. Pausing the manager sets a flag that makes the background
 * calls do nothing, while a pause of one effect is remembered by its own player.
 */
#include "common/tools/sound/SoundManager.h"

#include "common/tools/QMLogger.h"
#include "stage/library/Library.h"

namespace common {

SoundManager::SoundManager(Token) {
  soundVoicePlayer_->addEventListener(SoundVoicePlayer::PLAYLIST_COMPLETE, this,
                                      &SoundManager::onPlaylistComplete);
}

// Sent on under the manager's own event name, so listeners need not know the voice player.
void SoundManager::onPlaylistComplete() { dispatchEvent(stage::Event(VOCAL_PLAYLIST_COMPLETE)); }

void SoundManager::addToSFXLibrary(const stage::Ref<stage::LibraryClass>& soundClass, std::string_view key) {
  if (!soundClass || sfxLibrary_.contains(key)) return;
  try {
    // A sound that cannot be made is logged and its key stays absent. The other sounds of a list
    // are still added, and playSFX warns about the missing key.
    sfxLibrary_.emplace(key, soundClass->makeSound());
  } catch (const std::runtime_error& fault) {
    QMLogger::error(QMError(fault.what()), stage::Record{{"key", key}});
  }
}

void SoundManager::addToSFXLibrary(std::span<const ExerciseSound> sounds) {
  for (const ExerciseSound& sound : sounds)
    addToSFXLibrary(stage::Library::instance().find(sound.libraryClass), sound.key);
}

void SoundManager::playSFX(std::string_view key, const std::string& uid, int numLoops, double minDelay,
                           double maxDelay, double volume, double fadeInDur) {
  // An effect asked for while muted is dropped, not kept for later. Unmuting restarts only the
  // players still in the list.
  if (soundEffectsAreMuted_) return;
  const auto entry = sfxLibrary_.find(key);
  if (entry == sfxLibrary_.end())
    return QMLogger::warning("Tried to play a sound effect but the key isn't in _sfxLibrary - " +
                             std::string(key));
  // An empty uid finds nobody, since a player made without one names itself "Sfx." and a number.
  // Each such call therefore gets a new player.
  Player player = findPlayer(uid);
  if (!player) {
    player = stage::make<SoundEffectPlayer>(uid);
    player->addEventListener(SoundEffectPlayer::SOUND_EFFECT_COMPLETE, this,
                             &SoundManager::onSoundEffectComplete);
    soundEffectPlayersAr_.push_back(player);
  }
  // Setting up a player again resets its count and its pause. The listener was added when it was
  // made, so its end is reported once.
  player->setupSoundEffectPlayer(entry->second, numLoops, minDelay, maxDelay, volume, fadeInDur);
}

void SoundManager::stopAndClearSFX(std::string_view uid) { remove(findPlayer(uid)); }

void SoundManager::pauseSFX(std::string_view uid) {
  if (const Player player = findPlayer(uid)) player->pause();
}

void SoundManager::resumeSFX(std::string_view uid) {
  const Player player = findPlayer(uid);
  if (!player) return QMLogger::warning("Tried to resume sfx with invalid uid. - " + std::string(uid));
  player->resume();
}

SoundManager::Player SoundManager::findPlayer(std::string_view uid) const {
  for (const Player& player : soundEffectPlayersAr_)
    if (player->uid() == uid) return player;
  return nullptr;
}

// Null or an unknown player is ignored, which lets stopAndClearSFX pass on whatever findPlayer
// returns. The data is cleared before the erase, because the list may hold the last reference.
void SoundManager::remove(SoundEffectPlayer* player) {
  const auto place = std::find(soundEffectPlayersAr_.begin(), soundEffectPlayersAr_.end(), player);
  if (place == soundEffectPlayersAr_.end()) return;
  player->clearData();
  soundEffectPlayersAr_.erase(place);
}

void SoundManager::onSoundEffectComplete(stage::Event& event) {
  remove(static_cast<SoundEffectPlayer*>(event.target()));
}

void SoundManager::deactivate() {
  if (!isPaused_) hold();
}

void SoundManager::reactivate() {
  if (!isPaused_) goOn();
}

void SoundManager::pause() {
  isPaused_ = true;
  hold();
}

void SoundManager::resume() {
  isPaused_ = false;
  goOn();
}

void SoundManager::hold() {
  soundVoicePlayer_->deactivate();
  for (const Player& player : soundEffectPlayersAr_) player->deactivate();
}

void SoundManager::goOn() {
  soundVoicePlayer_->reactivate();
  // Walks a copy, since a player that gets no channel may complete its last turn here, and its
  // event then removes it from the list.
  for (const Player& player : std::vector(soundEffectPlayersAr_)) player->reactivate();
}

void SoundManager::muteSoundEffects() {
  soundEffectsAreMuted_ = true;
  for (const Player& player : soundEffectPlayersAr_) player->mute();
}

void SoundManager::unmuteSoundEffects() {
  soundEffectsAreMuted_ = false;
  for (const Player& player : soundEffectPlayersAr_) player->unmute();
}

void SoundManager::clearSoundManager() {
  soundVoicePlayer_->stopPlayingVocalPlaylist();
  clearAllSoundEffectPlayers();
}

void SoundManager::clearAllSoundEffectPlayers() {
  // The list is emptied first, and the old one keeps the players alive until each is cleared.
  for (const Player& player : std::exchange(soundEffectPlayersAr_, {})) player->clearData();
}

}  // namespace common
