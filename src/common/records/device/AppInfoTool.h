#pragma once

#include <string>

namespace common {

struct AppInfoTool {
  struct AppInfo {
    std::string appVersionNumber;
    // The root of the device's asset cache.
    std::string appPath;
  };

  static AppInfo getAppInfo();
};

}  // namespace common
