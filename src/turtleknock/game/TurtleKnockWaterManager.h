#pragma once

#include "turtleknock/game/TurtleKnockLayers.h"

namespace turtleknock {

// The sea of a round: its pictures, the water that slows and lifts what falls into it, and the ground below.
struct TurtleKnockWaterManager {
  // The tag is for the body of the water.
  static void setup(const TurtleKnockLayers& layers, const TKWorldSprites& world, stage::Tag waterCbType);
};

}  // namespace turtleknock
