#pragma once

#include <cstdint>
#include <optional>
#include <string>

namespace common {

// How a text component sets its text. What is not given stays as it was at the last build:
//   label->createTextFromString("Ready?", {.fontSize = 36, .fontColor = 0x4D2814});
struct TextSettings {
  // Sizes are in design units.
  std::optional<double> fontSize = {};
  std::optional<double> maxWidth = {};
  std::string fontName = {};
  // 0xRRGGBB.
  std::optional<std::uint32_t> fontColor = {};
  // A horizontal style of QMAlignment for the words of each line.
  std::string alignment = {};
};

}  // namespace common
