#pragma once

#include <string_view>

#include "common/widgets/pictures/SpriteRipper.h"

namespace launcher {

// The pictures of the year levels on the main menu. They follow the titles, as the student's country names
// the years; one who may open only some years sees the numbers of levels instead.
struct YearLevelTiles {
  // Those that this student's menu can show.
  static void rip(common::SpriteRipper& spriteRipper);
  // Of the year with that title, which is the menu's `index`th, from 0. A title that nobody knows has a
  // picture too.
  static const char* sequenceOf(std::string_view title, int index);
};

}  // namespace launcher
