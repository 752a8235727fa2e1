#pragma once

#include "stage/drawing/Geometry.h"

namespace common {

// One finger, or the mouse button (id 0), that is down in a minigame.
struct TouchObject {
  static constexpr const char* SIDE_LEFT = "left";
  static constexpr const char* SIDE_RIGHT = "right";

  int touchID;
  stage::Point touchPoint;
  const char* side;
  // True once the game has looked at it, so that one tap hits once however long it is held.
  bool polled = false;

  void pollMe() { polled = true; }
};

}  // namespace common
