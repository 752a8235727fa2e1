#pragma once

#include "common/widgets/QMComponent.h"

namespace common {

// The tick or cross across the right edge of a marked answer.
struct AnswerMark {
  // Takes the place of the one before it. The caller may move it elsewhere.
  static QMComponent& show(QMComponent& answer, bool isCorrect, SpriteRipper* spriteRipper);
  static void hide(QMComponent& answer);
};

}  // namespace common
