#pragma once

#include "flights/Flight.h"

namespace flights {

// Flies a level by hand, as a child does who looks where the penguin is: he comes back to the planned way,
// whatever has happened before.
class Pilot {
 public:
  // Along a flight that takes many fish. Levels count from 1; those with slow motion are none for him.
  explicit Pilot(int levelNum);

  // Whether he presses now.
  bool presses(const penpen::PenpenFlight& flight) const;
  // To keep at one height.
  static bool presses(const penpen::PenpenFlight& flight, double height);

 private:
  std::vector<double> heights_;
};

}  // namespace flights
