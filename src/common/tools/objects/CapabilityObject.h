#pragma once

#include <string>

namespace common {

// What kind of device the app runs on, and how the canvas fits its screen.
struct CapabilityObject {
  std::string os = {};
  std::string device = {};
  std::string browser = {};
  double screenResolutionX = 0;
  double screenResolutionY = 0;
  bool playingOnComputer = false;
  double yScaleAmount = 1;
  double scaleAmount = 1;
};

}  // namespace common
