#pragma once

#include <string>

namespace common {

// The ids under which usage events are counted. They are start settings; without one nothing is counted.
struct TrackingAPIKEYConsts {
  static inline std::string QM_IOS_DEV;
  static inline std::string QM_IOS_PROD;
  static inline std::string QM_ANDROID_DEV;
  static inline std::string QM_ANDROID_PROD;

  // Only a build for production counts under the production ids.
  static const std::string& retrieveQM_iOS_TrackingCode();
  static const std::string& retrieveQM_Android_TrackingCode();
};

}  // namespace common
