#pragma once

#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/text/FteTextComponent.h"

namespace customspelling {

// How the module writes, at that size in design units.
inline common::TextSettings writing(double fontSize,
                                    std::uint32_t colour = common::ColourConsts::QUEST_BROWN) {
  return {.fontSize = fontSize, .fontName = common::FontConsts::CFF_MIKADO_BOLD, .fontColor = colour};
}

// A text of at most so many lines, which ends in "..." when it finds no room.
class CSLabel : public common::FteTextComponent {
 public:
  CSLabel(const std::string& text, double fontSize, double maxWidth, int maxLines,
          std::string_view alignment = "")
      : FteTextComponent(0, maxWidth, false, maxLines) {
    setAutoTruncate(true);
    common::TextSettings settings = writing(fontSize);
    settings.alignment = alignment;
    createTextFromString(text, settings);
  }
};

}  // namespace customspelling
