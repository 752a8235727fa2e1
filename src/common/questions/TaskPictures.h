#pragma once

#include "common/widgets/pictures/SpriteRipper.h"

namespace common {

// The pictures of answer widgets that have one size. The screen has them ripped before it makes the
// first widget.
struct TaskPictures {
  // Beside a marked answer.
  static constexpr const char* MARK_CORRECT = "CompreMarkCorrect";
  static constexpr const char* MARK_INCORRECT = "CompreMarkIncorrect";
  static constexpr const char* FLIP_CARD_FRONT = "FlipCardFront";
  static constexpr const char* FLIP_CARD_BACK = "FlipCardBack";
  static constexpr const char* FLIP_BOOK_COVER = "FlipBookCover";
  static constexpr const char* FLIP_BOOK_BACKGROUND = "FlipBookBackground";
  static constexpr const char* ACTION_TOGGLE = "ActionToggle";

  // These, and the icons of Action under their names.
  static void rip(SpriteRipper* ripper);
};

}  // namespace common
