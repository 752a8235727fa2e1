#pragma once

#include "penpen/flight/PenpenGameRules.h"

namespace penpen {

// How a jellyfish bobs: from its home up by its height and back, without end.
struct Bob {
  static constexpr double HEIGHT = 60;

  double origY = 0;
  double y = origY;
  bool isGoingUp = true;
  double yVeloc = PenpenGameRules::WATER_OBST_Y_VELOC;

  void move() {
    y += isGoingUp ? -yVeloc : yVeloc;
    if (isGoingUp ? y <= origY - HEIGHT : y >= origY) isGoingUp = !isGoingUp;
  }
};

}  // namespace penpen
