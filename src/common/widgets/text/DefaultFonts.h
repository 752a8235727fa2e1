#pragma once

namespace common {

// Registers the faces that every lobby needs. May be constructed again.
struct DefaultFonts {
  DefaultFonts();
};

}  // namespace common
