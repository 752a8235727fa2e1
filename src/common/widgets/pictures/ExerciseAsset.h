#pragma once

namespace common {

// A picture of a screen: the key under which the screen's builder has its class, and what its ripper makes of
// it.
struct ExerciseAsset {
  enum Kind { BACKGROUND, SPRITE, CLIP, BUTTON };

  const char* key;
  const char* libraryClass;
  Kind kind;
  // Its title in the ripper; a background has none.
  const char* title = "";
  double scale = 1;
};

}  // namespace common
