#pragma once

namespace common {

// A sound effect of the app's library, and the key under which it is played.
struct ExerciseSound {
  const char* libraryClass;
  const char* key;
};

}  // namespace common
