#pragma once

#include <string_view>

namespace common {

// A picture of a screen, and what the screen's ripper makes of it.
struct ExerciseAsset {
  enum Kind { BACKGROUND, SPRITE, CLIP, BUTTON };

  const char* libraryClass;
  Kind kind;
  // Its title in the ripper; a background has none.
  const char* title = "";
  double scale = 1;

  // Under which the screen's builder has it: the class without its package.
  constexpr std::string_view key() const {
    const std::string_view name = libraryClass;
    return name.substr(name.rfind('.') + 1);
  }
};

}  // namespace common
