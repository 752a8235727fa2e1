#pragma once

#include "blockstack/scenery/Bird.h"

namespace blockstack {

// What the bird can do when the student asks for it.
struct Powerup {
  static constexpr double SLOW_DOWN_SPEED = 1;
  static constexpr int SLOW_DOWN_FRAMES = 240;
  // Until it can be done again.
  static constexpr int RECHARGE_SLOW_DOWN = 600;

  static void slowDown(Bird& bird) { bird.slowDown(SLOW_DOWN_SPEED, SLOW_DOWN_FRAMES); }
};

}  // namespace blockstack
