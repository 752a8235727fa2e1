#pragma once

namespace common {

// Registers the faces of extracts.
struct ComprehensionFonts {
  // The face of handwritten texts, which only extracts name.
  static constexpr const char* HANDWRITING = "cffHandwriting";

  ComprehensionFonts();
};

}  // namespace common
