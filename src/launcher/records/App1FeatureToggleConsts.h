#pragma once

namespace launcher {

// What the build switches on and off in the launcher.
struct App1FeatureToggleConsts {
  static constexpr bool SHOW_SHOP_BTN = true;
};

}  // namespace launcher
