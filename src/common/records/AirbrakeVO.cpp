/*
 * Builds the label that error reports carry, from the current server and the device.
 */
#include "common/records/AirbrakeVO.h"

#include "common/records/FlashVarsVO.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

std::string AirbrakeVO::environment() {
  const std::string& server = QMRequestConsts::QM_CURRENT_SERVER;
  const FlashVarsVO& device = FlashVarsVO::getInstance();
  // A server that is neither production nor staging counts as development, and a device that is
  // neither Android nor iOS as Desktop, as in "development - Desktop".
  const std::string build = server == QMRequestConsts::QM_PROD_SERVER      ? "production"
                            : server == QMRequestConsts::QM_STAGING_SERVER ? "staging"
                                                                           : "development";
  return build + " - " + (device.isAndroid() ? "Android" : device.isIOS() ? "IOS" : "Desktop");
}

}  // namespace common
