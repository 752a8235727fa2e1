#pragma once

#include "stage/input/Keyboard.h"

namespace common {

// Whether a key is held, for those who ask in every frame. Keys with a code above 255 always count as up.
struct KeyPollTool {
  static bool isDown(int keyCode) {
    return keyCode >= 0 && keyCode < 256 && stage::Keyboard::instance().isDown(keyCode);
  }
  static bool isUp(int keyCode) { return !isDown(keyCode); }
};

}  // namespace common
