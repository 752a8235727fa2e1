#pragma once

#include "common/tools/objects/CapabilityObject.h"

namespace common {

// Finds out what kind of device the app runs on and the one scale amount at which the canvas covers its
// screen.
struct CapabilityUtility {
  static constexpr const char* IOS = "iOS";
  static constexpr const char* MAC_OS = "MacOS";
  static constexpr const char* WINDOWS = "Windows";
  static constexpr const char* LINUX = "Linux";
  static constexpr const char* DEVICE_ANDROID = "deviceAndroid";
  static constexpr const char* DEVICE_IPHONE = "deviceIPhone";
  static constexpr const char* DEVICE_IPAD2 = "deviceIPad2+";
  static constexpr const char* DEVICE_IPAD1 = "deviceIPad1";
  static constexpr const char* DEVICE_MAC_COMPUTER = "deviceMacComputer";
  static constexpr const char* DEVICE_WINDOWS_COMPUTER = "deviceWindowsComputer";
  static constexpr const char* DEVICE_LINUX_COMPUTER = "deviceLinuxComputer";

  // The stage's size counts on computers only; tablets and phones fill their screen.
  static CapabilityObject determineCapabilities(int stageW, int stageH);
};

}  // namespace common
