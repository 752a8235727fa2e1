/*
 * Plays a list of sounds in order and finds the end of each by looking at its position, not by
 * waiting for an event. A timer calls checkEndOfSound at most 500 ms apart, which waits again or
 * moves on to the next sound. The end of the list and a failure both go through wrapUp, which
 * empties the list and reports completion.
 */
#include "common/tools/sound/SoundVoicePlayer.h"

#include "common/tools/QMLogger.h"
#include "common/tools/events/CustomEvent.h"

namespace common {

namespace {

constexpr double LONGEST_WAIT = 500;
// The first ms of a sound is left out.
constexpr double START = 1;

}  // namespace

SoundVoicePlayer::SoundVoicePlayer() : playing_(nullptr, {this, &SoundVoicePlayer::checkEndOfSound}) {}

void SoundVoicePlayer::addToVocalPlaylist(const stage::Ref<stage::Sound>& soundToPlay) {
  if (!soundToPlay)
    return QMLogger::error(QMError("soundToPlay is NULL"), stage::Record{{"soundToPlay", nullptr}});
  // Stopping also clears the flag, so of several sounds added during play the first replaces the
  // old list and the others join it.
  if (isCurrentlyPlaying_) stopPlayingVocalPlaylist();
  playlistAr_.push_back(soundToPlay);
}

void SoundVoicePlayer::addMultipleToVocalPlaylist(const std::vector<stage::Ref<stage::Sound>>& soundsToPlay) {
  for (const auto& sound : soundsToPlay) addToVocalPlaylist(sound);
}

void SoundVoicePlayer::startPlayingVocalPlaylist() {
  currentPlaylistIndex_ = 0;
  isCurrentlyPlaying_ = true;
  // An empty list is logged, and playNext then reports completion at once.
  if (playlistAr_.empty()) QMLogger::error(QMError("Tried to play a sound but _playlistAr is NULL"));
  playNext();
}

void SoundVoicePlayer::stopPlayingVocalPlaylist() {
  playing_.stop();
  isCurrentlyPlaying_ = false;
  playlistAr_.clear();
}

void SoundVoicePlayer::playNext() {
  playing_.stop();
  if (currentPlaylistIndex_ >= playlistAr_.size()) return wrapUp();
  const auto& sound = playlistAr_[currentPlaylistIndex_];
  if (!playing_.play(sound, START, 1)) return wrapUp();
  playing_.wait(std::min(LONGEST_WAIT, std::trunc(sound->length())));
}

void SoundVoicePlayer::checkEndOfSound() {
  const auto& sound = playlistAr_[currentPlaylistIndex_];
  // Comes about when a held sound gets no channel on resume: its delay runs again all the same and
  // ends here.
  if (!playing_.channel()) {
    QMLogger::error(QMError("Checking for the end of a sound, but channel is already NULL"),
                    stage::Record{{"_playlistAr", stage::List(playlistAr_.begin(), playlistAr_.end())},
                                  {"_currentPlaylistIndex", currentPlaylistIndex_},
                                  {"soundURL", sound->address()},
                                  {"soundLength", sound->length()},
                                  {"isURLInaccessible", sound->isAddressInaccessible()}});
    return wrapUp();
  }
  // To the very end: words are cut closely, and their last letter must be heard.
  const double rest = sound->length() - playing_.channel()->position();
  // At 1450 of 1700 ms it waits 250 more; at 600 it waits 500 and looks again. Rounding up keeps a
  // rest of 0.3 ms from becoming a wait of 0.
  if (rest > 0) return playing_.wait(std::min(LONGEST_WAIT, std::ceil(rest)));
  ++currentPlaylistIndex_;
  playNext();
}

void SoundVoicePlayer::wrapUp() {
  // Emptied before the event goes out, so that a listener can fill and start a new playlist
  // without losing it.
  stopPlayingVocalPlaylist();
  dispatchEvent(CustomEvent(PLAYLIST_COMPLETE, stage::Ref<SoundVoicePlayer>(this)));
}

}  // namespace common
