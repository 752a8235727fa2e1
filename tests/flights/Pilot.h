#pragma once

#include "child/driver/User.h"
#include "flights/Flight.h"

namespace flights {

// Flies a level by hand, as a child does who looks where the penguin is: he comes back to the planned way,
// whatever has happened before.
class Pilot {
 public:
  // Along a flight that takes many fish. Levels count from 1.
  explicit Pilot(int levelNum);

  // Holds the pointer, or lets it go, for one frame.
  void steer(driver::User& child, const penpen::PenpenFlight& flight);
  void letGo(driver::User& child);

  // Whether to press now, to keep at one height.
  static bool presses(const penpen::PenpenFlight& flight, double height);

 private:
  void hold(driver::User& child, bool presses);

  std::vector<double> heights_;
  bool isPressed_ = false;
};

}  // namespace flights
