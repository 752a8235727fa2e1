#pragma once

#include "stage/events/Object.h"

namespace arcade {

// The point of the world that lies in the corner of the screen, in design pixels.
class QMCamera : public stage::Object {
 public:
  explicit QMCamera(double x = 0, double y = 0) : x(x), y(y) {}

  void moveX(double amount) { x += amount; }
  void moveY(double amount) { y += amount; }

  double x;
  double y;
};

}  // namespace arcade
