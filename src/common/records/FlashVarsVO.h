#pragma once

#include <string>

#include "common/tools/Singleton.h"
#include "stage/values/Value.h"

namespace common {

// How and where the app runs. Whichever start comes first fills it, the launcher's or that of a module
// started alone; from then on it stays as it is.
class FlashVarsVO : public Singleton<FlashVarsVO> {
 public:
  struct Settings {
    std::string lobbyName = {};
    std::string os = {};
    std::string device = {};
    std::string browser = {};
    double screenResolutionX = 0;
    double screenResolutionY = 0;
    double scaleAmount = 1;
    bool playingOnComputer = false;
    // What asset builders put before the paths of the movies that they load.
    std::string s3SwfURL = {};
    std::string browserVersionLabel = {};
    std::string appVersionNum = {};
    std::string appPath = {};
    double yScaleAmount = 1;
    std::string moduleElementId = {};
    bool isDevelopmentHTML = false;
    bool wifiOnly = false;
  };

  explicit FlashVarsVO(Token) {}

  // Only the first call counts. It also sets the app-wide scale amount of QMStaticVars.
  void populateVO(const Settings& settings);
  bool hasNotBeenPopulatedYet() const { return hasNotBeenPopulatedYet_; }

  const std::string& lobbyName() const { return settings_.lobbyName; }
  const std::string& os() const { return settings_.os; }
  const std::string& device() const { return settings_.device; }
  const std::string& browser() const { return settings_.browser; }
  // The stage in whole pixels.
  int screenResolutionX() const { return stage::toInteger(settings_.screenResolutionX); }
  int screenResolutionY() const { return stage::toInteger(settings_.screenResolutionY); }
  // Never more than the app-wide scale amount.
  double yScaleAmount() const { return settings_.yScaleAmount; }
  bool playingOnComputer() const { return settings_.playingOnComputer; }
  const std::string& s3SwfURL() const { return settings_.s3SwfURL; }
  const std::string& browserVersionLabel() const { return settings_.browserVersionLabel; }
  const std::string& appVersionNum() const { return settings_.appVersionNum; }
  // The root of the device's asset cache.
  const std::string& appPath() const { return settings_.appPath; }
  const std::string& moduleElementId() const { return settings_.moduleElementId; }
  bool isDevelopmentHTML() const { return settings_.isDevelopmentHTML; }
  bool wifiOnly() const { return settings_.wifiOnly; }

  bool isIOS() const;
  bool isIpad1() const;
  bool isAndroid() const;

  double aspectRatioToTwoDecimals() const;
  bool is4x3AspectRatio() const;
  bool isSkinnyAspectRatio() const;
  bool isFatAspectRatio() const;
  bool isGoldilocksAspectRatio() const { return !isSkinnyAspectRatio() && !isFatAspectRatio(); }
  bool isBrowserAspectRatio() const;

  // For error reports.
  stage::Value getEnvironment() const;

  // What the connectivity monitor said last.
  bool isOnline = false;
  bool internetConnectionAllowed = true;

 private:
  Settings settings_;
  bool hasNotBeenPopulatedYet_ = true;
};

}  // namespace common
