#pragma once

#include "common/widgets/QMComponent.h"
#include "common/widgets/odometer/OdometerObject.h"
#include "stage/display/Bitmap.h"

namespace common {

// One column of an odometer: a window on a strip of digits. The odometer owns it and hears its events.
class DigitComponent : public QMComponent {
 public:
  // It shows another digit.
  static constexpr const char* TICKED = "DigitComponent.Ticked";
  // It has gone from 9 to 0 or back, so the next column must tick too.
  static constexpr const char* REACHED_THRESHOLD = "DigitComponent.ReachedThreshold";
  // It has ticked as often as it was told.
  static constexpr const char* REACHED_UNIT_DESTINATION = "DigitComponent.ReachedUnitDestination";

  // The strip shows 0 to 9 and a second 0, one below the other, `step` pixels apart.
  void setupDigitComponent(stage::PixelBuffer* strip, int step, const OdometerObject& config);

  void setIncrementing(bool isIncrementing) { isIncrementing_ = isIncrementing; }
  // Ends all movement and shows the digit.
  void directSetValue(int digit);
  // Rolls on and on until a digit is set.
  void startAnimate();
  void startTickTimer(int numCycles);
  void immediatelyTickOver();
  bool isZero() const { return currentValue_ == 0; }

 private:
  void slide(int from, int to, double seconds);

  stage::Ref<stage::Bitmap> digits_;
  stage::Ref<stage::Tween> slide_;
  stage::Ref<QMTimer> tickTimer_;
  int step_ = 0;
  int currentValue_ = 0;
  bool isIncrementing_ = false;
  bool isSpinning_ = false;
  double spinSeconds_ = 0;
  double tickSeconds_ = 0;
  double tickDelay_ = 0;
};

}  // namespace common
