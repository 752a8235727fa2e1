#pragma once

#include "common/widgets/QMComponent.h"

namespace common {

// The tick or cross across the right edge of a marked answer.
struct AnswerMark {
  // Takes the place of the one before it. It may begin elsewhere in the answer, in pixels.
  static void show(QMComponent& answer, bool isCorrect, SpriteRipper* spriteRipper,
                   std::optional<double> start = {});
  static void hide(QMComponent& answer);
};

}  // namespace common
