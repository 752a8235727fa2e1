#pragma once

#include "common/tools/sound/PlayingSound.h"

namespace common {

// Plays spoken sounds one after another, never two at once. SoundManager owns the one that there is.
class SoundVoicePlayer : public stage::EventDispatcher {
 public:
  // Once after the last sound, also when a sound could not be played; never after a stop.
  static constexpr const char* PLAYLIST_COMPLETE = "SoundVoicePlayer.playlistComplete";

  SoundVoicePlayer();

  // While a playlist plays, the sound replaces it and waits for the next start.
  void addToVocalPlaylist(const stage::Ref<stage::Sound>& soundToPlay);
  void addMultipleToVocalPlaylist(const std::vector<stage::Ref<stage::Sound>>& soundsToPlay);
  std::size_t playlistArLength() const { return playlistAr_.size(); }

  void startPlayingVocalPlaylist();
  // Empties the playlist.
  void stopPlayingVocalPlaylist();

  void deactivate() { playing_.hold(); }
  void reactivate() { playing_.resume(); }

 private:
  void playNext();
  void checkEndOfSound();
  void wrapUp();

  std::vector<stage::Ref<stage::Sound>> playlistAr_;
  std::size_t currentPlaylistIndex_ = 0;
  bool isCurrentlyPlaying_ = false;
  PlayingSound playing_;
};

}  // namespace common
