#pragma once

#include "common/render/SpriteRipper.h"

namespace launcher {

// All pictures of the learning menu, under the names by which its views find them.
struct MenuSprites {
  static void rip(common::SpriteRipper& spriteRipper);
};

}  // namespace launcher
