#pragma once

#include "common/widgets/QMComponent.h"

namespace common {

// Letters stand a little above the middle of their word components. These make up for it where a box has
// centred words; they last until the box places its components anew.
struct LetterLevel {
  // Brings what stands beside words level with their letters.
  static void raise(QMComponent& neighbour, double fontSize) { move(neighbour, -fontSize); }
  // Brings the letters of a text to the middle of what they stand on.
  static void lower(QMComponent& text, double fontSize) { move(text, fontSize); }

 private:
  static constexpr double SHARE_OF_FONT_SIZE = 0.2;

  static void move(QMComponent& component, double fontSize) {
    component.setY(component.y() + SHARE_OF_FONT_SIZE * fontSize * ScaleTool::scaleAmount());
  }
};

}  // namespace common
