/*
 * Holds the start settings and answers questions about device and screen shape from them. The
 * first populateVO() stores the settings and passes the scale on to QMStaticVars; later calls only
 * write to the log. The shape tests all start from one ratio rounded to two decimals, and
 * getEnvironment() reuses the names of the log lines.
 */
#include "common/records/FlashVarsVO.h"

#include <algorithm>

#include "common/records/QMStaticVars.h"
#include "common/records/device/CapabilityUtility.h"
#include "common/tools/MathTools.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/LayoutConsts.h"

namespace common {

namespace {

// Serves both the log and the error reports, so a setting added here appears in both.
stage::Record described(const FlashVarsVO::Settings& settings) {
  return {{"OS", settings.os},
          {"Device", settings.device},
          {"Browser", settings.browser},
          {"Screen Res X", stage::toInteger(settings.screenResolutionX)},
          {"Screen Res Y", stage::toInteger(settings.screenResolutionY)},
          {"Scale Amount", settings.scaleAmount},
          {"PC Mode", settings.playingOnComputer},
          {"S3 URL", settings.s3SwfURL},
          {"Browser Version Label", settings.browserVersionLabel},
          {"App Version Number", settings.appVersionNum},
          {"App Path", settings.appPath},
          {"Y Scale Amount", settings.yScaleAmount},
          {"Module Id", settings.moduleElementId},
          {"Dev HTML Mode", settings.isDevelopmentHTML},
          {"Wifi Only", settings.wifiOnly},
          {"Lobby Name", settings.lobbyName}};
}

}  // namespace

void FlashVarsVO::populateVO(const Settings& settings) {
  // Logs what the caller passed, even when it is about to be ignored; the last line of the method
  // logs the value in force.
  for (const auto& [name, value] : described(settings)) QMLogger::debug(name + ": " + value.toText());
  QMLogger::debug(std::string("Internet connection allowed: ") +
                  (internetConnectionAllowed ? "true" : "false"));
  if (hasNotBeenPopulatedYet_) {
    hasNotBeenPopulatedYet_ = false;
    settings_ = settings;
    // The vertical scale is capped by the general one: 2 with a general scale of 1.5 becomes 1.5,
    // while 1.2 stays.
    settings_.yScaleAmount = std::min(settings.yScaleAmount, settings.scaleAmount);
    QMStaticVars::setScaleAmount(settings.scaleAmount);
  }
  QMLogger::debug("Checking yScaleAmount at end of flashvars:" + stage::numberText(settings_.yScaleAmount));
}

bool FlashVarsVO::isIOS() const {
  return isIpad1() || device() == CapabilityUtility::DEVICE_IPAD2 ||
         device() == CapabilityUtility::DEVICE_IPHONE;
}

bool FlashVarsVO::isIpad1() const { return device() == CapabilityUtility::DEVICE_IPAD1; }
bool FlashVarsVO::isAndroid() const { return device() == CapabilityUtility::DEVICE_ANDROID; }

double FlashVarsVO::aspectRatioToTwoDecimals() const {
  // Before the settings arrive the height is 0, and the ratio is then 0 instead of a division by
  // zero.
  if (screenResolutionY() == 0) return 0;
  // Both sizes are whole numbers, so without the cast 1024 by 768 would give 1 instead of 1.33.
  return MathTools::roundToTwoDecimals(static_cast<double>(screenResolutionX()) / screenResolutionY());
}

bool FlashVarsVO::is4x3AspectRatio() const {
  // Exact comparison relies on the rounding above: the constant has to be rounded to two decimals
  // in the same way.
  return aspectRatioToTwoDecimals() == LayoutConsts::ASPECT_RATIO_4x3;
}

bool FlashVarsVO::isSkinnyAspectRatio() const {
  return aspectRatioToTwoDecimals() <= LayoutConsts::SKINNY_ASPECT_RATIO_THRESHOLD;
}

bool FlashVarsVO::isFatAspectRatio() const {
  return aspectRatioToTwoDecimals() >= LayoutConsts::FAT_ASPECT_RATIO_THRESHOLD;
}

bool FlashVarsVO::isBrowserAspectRatio() const {
  return aspectRatioToTwoDecimals() == LayoutConsts::BROWSER_980x600_ASPECT_RATIO;
}

stage::Value FlashVarsVO::getEnvironment() const {
  stage::Record environment = described(settings_);
  // Tells a report with real settings from one that shows only the defaults.
  environment["Populated"] = !hasNotBeenPopulatedYet_;
  return environment;
}

}  // namespace common
