#pragma once

#include <span>

#include "common/tools/Singleton.h"
#include "common/tools/objects/ExerciseSound.h"
#include "common/tools/sound/SoundEffectPlayer.h"
#include "common/tools/sound/SoundVoicePlayer.h"
#include "stage/library/LibraryClass.h"

namespace common {

// All sound of the app: a playlist of voices, of which one speaks at a time, and any number of short effects.
// What plays belongs to the present screen; the effects known by their keys, and whether they are muted,
// outlast it.
class SoundManager : public Singleton<SoundManager>, public stage::EventDispatcher {
 public:
  // The voice playlist has ended by itself.
  static constexpr const char* VOCAL_PLAYLIST_COMPLETE = "SoundManager.vocalPlaylistComplete";

  explicit SoundManager(Token);

  // As in SoundVoicePlayer.
  void addToVocalPlaylist(const stage::Ref<stage::Sound>& sound) {
    soundVoicePlayer_->addToVocalPlaylist(sound);
  }
  void addMultipleToVocalPlaylist(const std::vector<stage::Ref<stage::Sound>>& sounds) {
    soundVoicePlayer_->addMultipleToVocalPlaylist(sounds);
  }
  void startPlayingVocalPlaylist() { soundVoicePlayer_->startPlayingVocalPlaylist(); }
  void stopPlayingVocalPlaylist() { soundVoicePlayer_->stopPlayingVocalPlaylist(); }
  std::size_t vocalPlaylistLength() const { return soundVoicePlayer_->playlistArLength(); }

  // Of two sounds under one key the first stays, for the whole run.
  void addToSFXLibrary(const stage::Ref<stage::LibraryClass>& soundClass, std::string_view key);
  void addToSFXLibrary(std::span<const ExerciseSound> sounds);
  // As in SoundEffectPlayer. Effects of one uid follow each other on one player; without a uid they play side
  // by side.
  void playSFX(std::string_view key, const std::string& uid = {}, int numLoops = 1, double minDelay = 0,
               double maxDelay = 0, double volume = 1, double fadeInDur = 0);
  void stopAndClearSFX(std::string_view uid);
  void pauseSFX(std::string_view uid);
  void resumeSFX(std::string_view uid);

  // The app goes to the background and comes back. While the manager is paused, neither changes anything.
  void deactivate();
  void reactivate();
  // Holds all that plays, also over the app's way to the background. New sounds may still be played.
  void pause();
  void resume();

  // Voices are never muted.
  void muteSoundEffects();
  void unmuteSoundEffects();
  void toggleSoundEffects() { soundEffectsAreMuted_ ? unmuteSoundEffects() : muteSoundEffects(); }
  bool soundEffectsAreMuted() const { return soundEffectsAreMuted_; }

  // Ends voices and effects without a word.
  void clearSoundManager();
  void clearAllSoundEffectPlayers();

 private:
  using Player = stage::Ref<SoundEffectPlayer>;

  Player findPlayer(std::string_view uid) const;
  void remove(SoundEffectPlayer* player);
  void onSoundEffectComplete(stage::Event& event);
  void onPlaylistComplete();
  void hold();
  void goOn();

  stage::Ref<SoundVoicePlayer> soundVoicePlayer_ = stage::make<SoundVoicePlayer>();
  std::vector<Player> soundEffectPlayersAr_;
  std::map<std::string, stage::Ref<stage::Sound>, std::less<>> sfxLibrary_;
  bool isPaused_ = false;
  bool soundEffectsAreMuted_ = false;
};

}  // namespace common
