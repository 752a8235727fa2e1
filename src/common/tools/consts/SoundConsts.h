#pragma once

namespace common {

// Keys of the downloaded voices. SA_BOOK_AUDIO is a prefix: the index of the page follows.
struct SoundConsts {
  static constexpr const char* SA_INSTRUCTION = "soundAssetInstruction";
  static constexpr const char* SA_INFO = "soundAssetInfo";
  static constexpr const char* SA_AS_IN = "soundAsIn";
  static constexpr const char* SA_TROPHY = "soundAssetTrophy";
  static constexpr const char* SA_BOOK_AUDIO = "soundAssetBookAudio";
  static constexpr const char* SA_BOOK_INSTRUCTION = "soundAssetBookInstruction";
};

}  // namespace common
