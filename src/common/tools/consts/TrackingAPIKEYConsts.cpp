#include "common/tools/consts/TrackingAPIKEYConsts.h"

#include "common/tools/consts/BuildEnvironment.h"

namespace common {

const std::string& TrackingAPIKEYConsts::retrieveQM_iOS_TrackingCode() {
  return IS_PRODUCTION_BUILD ? QM_IOS_PROD : QM_IOS_DEV;
}

const std::string& TrackingAPIKEYConsts::retrieveQM_Android_TrackingCode() {
  return IS_PRODUCTION_BUILD ? QM_ANDROID_PROD : QM_ANDROID_DEV;
}

}  // namespace common
