/*
 * Derives the device kind, the resolution and the scale amounts from what the system tells about
 * itself. kindOf() matches words in the system's name, and its computer flag decides whether
 * determineCapabilities() measures the stage or the screen. The scales follow from that
 * resolution.
 */
#include "common/records/device/CapabilityUtility.h"

#include <algorithm>

#include "common/tools/QMLogger.h"
#include "common/tools/consts/LayoutConsts.h"
#include "stage/device/Device.h"

namespace common {

namespace {

struct Kind {
  const char* os;
  const char* device;
  bool computer;
};

Kind kindOf(const stage::DeviceFacts& facts) {
  using Utility = CapabilityUtility;
  const auto says = [&](const char* word) { return facts.operatingSystem.find(word) != std::string::npos; };
  if (says("iPhone")) {
    // Asked before "iPad", which is part of "iPad1" and would match as well.
    if (says("iPad1")) return {Utility::IOS, Utility::DEVICE_IPAD1, false};
    return {Utility::IOS, says("iPad") ? Utility::DEVICE_IPAD2 : Utility::DEVICE_IPHONE, false};
  }
  if (says("Mac OS")) return {Utility::MAC_OS, Utility::DEVICE_MAC_COMPUTER, true};
  if (says("Linux")) {
    // Android also names itself Linux here; only the manufacturer tells it from a computer.
    if (facts.manufacturer.find("Android") != std::string::npos)
      return {Utility::LINUX, Utility::DEVICE_ANDROID, false};
    return {Utility::LINUX, Utility::DEVICE_LINUX_COMPUTER, true};
  }
  if (says("Windows")) return {Utility::WINDOWS, Utility::DEVICE_WINDOWS_COMPUTER, true};
  QMLogger::error(QMError(QMError::SWITCH_NOT_FOUND), stage::Record{{"os", facts.operatingSystem}});
  // An unknown system counts as a computer, so the stage's size is used.
  return {"", "", true};
}

}  // namespace

CapabilityObject CapabilityUtility::determineCapabilities(int stageW, int stageH) {
  const stage::DeviceFacts& facts = stage::Device::instance().facts();
  const Kind kind = kindOf(facts);
  CapabilityObject found{.os = kind.os, .device = kind.device, .playingOnComputer = kind.computer};
  if (kind.computer) {
    found.screenResolutionX = stageW;
    found.screenResolutionY = stageH;
  } else {
    // Always landscape, however the device is held: 768 × 1024 becomes 1024 × 768.
    found.screenResolutionX = std::max(facts.screenWidth, facts.screenHeight);
    found.screenResolutionY = std::min(facts.screenWidth, facts.screenHeight);
    // The system's own bar takes the rest of such a screen.
    if (found.screenResolutionX == 1280 && found.screenResolutionY == 800)
      found.screenResolutionY -= LayoutConsts::ANDROID_SYSTEM_BAR_HEIGHT;
  }
  found.yScaleAmount = found.screenResolutionY / LayoutConsts::ORIG_ARTWORK_Y_RES;
  // The larger of the two scales, so that the artwork leaves no gap on either axis; the other axis
  // may overflow.
  found.scaleAmount =
      std::max(found.yScaleAmount, found.screenResolutionX / LayoutConsts::ORIG_ARTWORK_X_RES);
  return found;
}

}  // namespace common
