#pragma once

#include "common/widgets/menus/HorizontalGestureMenu.h"

namespace common {

// A row that hangs like a garland: its items are lower and larger towards the middle of the window.
class CurvedHorizontalGestureMenu : public HorizontalGestureMenu {
 public:
  explicit CurvedHorizontalGestureMenu(double maskWidth = 0, double maskHeight = 0, double margin = 0,
                                       int maxItems = 0);

  // In the middle of the window an item hangs down by a quarter of the curve's coefficient, and is larger by
  // the part that the scale's coefficient says.
  double curveCoeff() const { return curveCoeff_; }
  void setCurveCoeff(double curveCoeff);
  double scaleCoeff() const { return scaleCoeff_; }
  void setScaleCoeff(double scaleCoeff);

  void overrideDisplayableCount(int count) { setDisplayableCount(count); }

 protected:
  void onMoved() override { curve(); }
  // The same wherever the layer stands, whichever items are large just now.
  double layerExtent() const override;

 private:
  void curve();

  double curveCoeff_ = 0;
  double scaleCoeff_ = 0;
};

}  // namespace common
