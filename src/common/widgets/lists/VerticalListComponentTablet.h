#pragma once

#include "common/widgets/lists/RollingMean.h"
#include "common/widgets/lists/VerticalListComponentShell.h"
#include "stage/input/WheelEvent.h"

namespace common {

// The list that the user moves up and down, with the wheel or by a drag. It follows the pointer, glides on
// when it is let go, and springs back into its bounds.
class VerticalListComponentTablet : public VerticalListComponentShell {
 public:
  void enableMe() override;
  void disableMe() override;
  void animateMe() override;

 protected:
  // Whether the last press became a drag.
  bool wasDragged() const { return isDrag_; }
  void onForcedMove() override { speed_.clear(); }
  // The click that ends a drag is none.
  void onBtnClick(stage::Event& event) override;

 private:
  void onPress();
  void onRelease();
  void follow(stage::Point pointer);
  void onWheel(stage::WheelEvent& event);

  bool isPressed_ = false;
  // From its beginning to the next press.
  bool isDrag_ = false;
  stage::Point pressPoint_;
  double lastY_ = 0;
  RollingMean speed_{3};
};

}  // namespace common
