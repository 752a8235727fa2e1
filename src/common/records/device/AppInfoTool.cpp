/*
 * Builds the app's version and cache root from the facts stage::Device gives.
 */
#include "common/records/device/AppInfoTool.h"

#include "stage/device/Device.h"

namespace common {

AppInfoTool::AppInfo AppInfoTool::getAppInfo() {
  const stage::DeviceFacts& facts = stage::Device::instance().facts();
  return {facts.appVersion, facts.storageFolder + "/Library/Caches"};
}

}  // namespace common
