#pragma once

#include "common/widgets/text/TextSettings.h"

namespace common {

// How an odometer looks and moves. Sizes are in design units.
struct OdometerObject {
  double unscaledDigitWidth = 15;
  double unscaledDigitHeight = 15;
  double unscaledDigitSpacing = 2;
  double unscaledCommaXDelta = 0;
  double unscaledCommaYDelta = 0;
  double initialValue = 0;
  bool showCommas = true;
  // Leading zeros.
  bool showInactiveDigits = false;
  bool showCreditsIcon = true;
  // For digits and commas.
  TextSettings text = {};
  double smallDigitAnimDurInSec = 0.2;
  double tickOverDelayInMS = 300;
  double tickOverDurInSec = 0.3;
};

}  // namespace common
