#pragma once

#include "common/widgets/pictures/SpriteRipper.h"
#include "launcher/menu/nodes/Places.h"

namespace launcher {

// All pictures of the learning menu, under the names by which its views find them.
struct MenuSprites {
  static void rip(common::SpriteRipper& spriteRipper);
  // Begins to draw one more picture that lies a step away from that place of the menu.
  static void drawAhead(common::SpriteRipper& spriteRipper, const NoDataMenuNode& node);
};

}  // namespace launcher
