#pragma once

#include <cstdint>
#include <string>

#include "common/tools/consts/TextConst.h"
#include "common/widgets/text/FontConsts.h"

namespace common {

// How one word looks and sounds. Colours are 0xRRGGBB.
struct WordStyle {
  static constexpr int NO_COLOUR = -1;

  std::string font = FontConsts::CFF_ORVANT_SWISS_BOLD;
  // In design units.
  double fontSize = TextConst::FONT_SIZE_DEFAULT;
  std::uint32_t colour = 0;
  bool bold = false;
  bool italic = false;
  // A word with a key asks for its sound when it is tapped.
  std::string soundKey = {};
  double opacity = 1;
  // The ground of the highlighted word, 0xAARRGGBB; opaque white means none.
  std::int32_t highlightColour = NO_COLOUR;
  bool underline = false;
  // Shows a single star.
  bool passwordMode = false;
};

}  // namespace common
