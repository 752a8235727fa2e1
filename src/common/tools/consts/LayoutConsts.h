#pragma once

namespace common {

// The design space in which screens are laid out, and the ratios that tell the kinds of screens apart.
struct LayoutConsts {
  static constexpr int DEFAULT_X_RES = 1024;
  static constexpr int DEFAULT_Y_RES = 768;
  static constexpr int ORIG_ARTWORK_X_RES = 1280;
  static constexpr int ORIG_ARTWORK_Y_RES = 768;
  static constexpr int ANDROID_SYSTEM_BAR_HEIGHT = 48;
  static constexpr int DEFAULT_TOOLBAR_HEIGHT = 48;
  static constexpr double ANDROID_1280x768_ASPECT_RATIO = 1.66;
  static constexpr double IOS_1024X768_ASPECT_RATIO = 1.33;
  static constexpr double ASPECT_RATIO_4x3 = 1.33;
  static constexpr double BROWSER_980x600_ASPECT_RATIO = 1.63;
  static constexpr double SKINNY_ASPECT_RATIO_THRESHOLD = 1.43;
  static constexpr double FAT_ASPECT_RATIO_THRESHOLD = 1.77;
};

}  // namespace common
