#pragma once

namespace common {

// Registers the face of the classic text field, for the arcade games.
struct ArcadeModuleFonts {
  ArcadeModuleFonts();
};

}  // namespace common
