#include "common/records/StartSettings.h"

#include "common/records/AirbrakeVO.h"
#include "common/tools/QMJson.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "common/tools/consts/TrackingAPIKEYConsts.h"
#include "stage/files/WholeFile.h"

namespace common {

namespace {

using C = QMRequestConsts;
using T = TrackingAPIKEYConsts;

struct Setting {
  const char* name;
  std::string* value;
};

const Setting SETTINGS[] = {
    {"appServer", &C::QM_CURRENT_SERVER},
    {"questionServer", &C::QUARTZ_CURRENT_SERVER},
    {"assetHost", &C::QM_CURRENT_ASSET_BUCKET},
    {"assetHost", &C::URL_MONITOR_TEST_HOST},
    {"testFile", &C::URL_MONITOR_TEST_FILE},
    {"errorService", &AirbrakeVO::service.address},
    {"errorProject", &AirbrakeVO::service.projectId},
    {"errorKey", &AirbrakeVO::service.apiKey},
    {"trackingIOS", &T::QM_IOS_PROD},
    {"trackingAndroid", &T::QM_ANDROID_PROD},
    {"trackingIOSDevelopment", &T::QM_IOS_DEV},
    {"trackingAndroidDevelopment", &T::QM_ANDROID_DEV},
    {"gxScheme", &C::GX_URI_SCHEME},
    {"gxGooglePlay", &C::GX_GOOGLE_PLAY},
    {"gxAppStore", &C::GX_APPLE_APP_STORE},
    {"btScheme", &C::BT_AU_URI_SCHEME},
    {"btGooglePlay", &C::BT_AU_GOOGLE_PLAY},
    {"btAppStore", &C::BT_AU_APP_STORE},
};

}  // namespace

void StartSettings::load(const std::string& path) {
  const stage::Value settings = QMJson::parse(stage::wholefile::read(path));
  for (const auto& [name, value] : SETTINGS)
    if (settings.has(name)) *value = settings.get(name).toText();
}

}  // namespace common
