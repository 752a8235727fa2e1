#pragma once

namespace common {

// One key of the on-screen keyboard: what it shows and types in each state (null for a key with an icon), the
// name of its picture, and its place on the keyboard in the design space.
struct KeyboardKeyObject {
  const char* id;
  const char* lowerCase;
  const char* upperCase;
  const char* symbol;
  const char* keySize;
  double unscaledXPos;
  double unscaledYPos;
};

}  // namespace common
