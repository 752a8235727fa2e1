#pragma once

#include "penpen/flight/PenpenGameRules.h"

namespace penpen {

// How the penguin flies: what one frame does to his place, his speed and his fuel. It knows nothing of what
// he may touch. The game flies by it, and so do the tests that look for ways through a level.
class PenpenFlight {
 public:
  using Rules = PenpenGameRules;

  double x = Rules::PENPEN_ORIG_X;
  double y = Rules::PENPEN_ORIG_Y;
  double yVeloc = Rules::ORIG_Y_VELOC;
  double remainingFuel = Rules::STARTING_FUEL_AMOUNT;

  // Found empty while thrusting; more fuel doesn't start the jetpack again.
  bool fuelIsEmpty() const { return fuelIsEmpty_; }
  bool isSlowmo() const { return isSlowmo_; }
  double xVeloc() const { return isSlowmo_ ? Rules::SLOWMO_X_VELOC : Rules::ORIG_X_VELOC; }
  bool hasFallen() const { return y > Rules::BOTTOM_BOUNDARY; }

  void setSlowmo(bool on) { isSlowmo_ = on; }

  // Returns whether the jetpack burns.
  bool thrust() {
    if (yVeloc > Rules::MAX_Y_VELOC)
      yVeloc += isSlowmo_ ? Rules::SLOWMO_Y_ACCEL_THRUST : Rules::Y_ACCEL_THRUST;
    if (remainingFuel <= 0) {
      fuelIsEmpty_ = true;
      return false;
    }
    remainingFuel -= isSlowmo_ ? Rules::SLOWMO_FUEL_BURN_RATE : Rules::FUEL_BURN_RATE;
    if (remainingFuel < 0) remainingFuel = 0;
    return true;
  }

  void move() {
    const double pull = isSlowmo_ ? Rules::SLOWMO_Y_ACCEL_GRAVITY : Rules::Y_ACCEL_GRAVITY;
    yVeloc += pull;
    y += yVeloc;
    x += xVeloc();
    if (y >= Rules::TOP_BOUNDARY) return;
    y += Rules::PENPEN_BUMP_Y;
    yVeloc = pull;
  }

 private:
  bool fuelIsEmpty_ = false;
  bool isSlowmo_ = false;
};

}  // namespace penpen
