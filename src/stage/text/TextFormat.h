#pragma once

#include <cstdint>
#include <string>

#include "stage/text/Fonts.h"

namespace stage {

// How a line of text looks. The size is in pixels; the colour 0xRRGGBB.
struct TextFormat {
  std::string font;
  double size = 20;
  std::uint32_t colour = 0;
  double opacity = 1;
  bool bold = false;
  bool italic = false;
  Fonts::Use use = Fonts::Use::RICH;
};

}  // namespace stage
