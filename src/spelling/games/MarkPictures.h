#pragma once

namespace spelling {

// The pictures that tell right from wrong where only a colour would, which some children can't see.
struct MarkPictures {
  static constexpr const char* TICK = "CompreMarkCorrect";
  static constexpr const char* CROSS = "CompreMarkIncorrect";
};

}  // namespace spelling
