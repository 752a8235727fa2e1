#pragma once

#include "stage/input/Gesture.h"

namespace stage {

// A quick movement in one direction or along one axis.
class SwipeGesture : public Gesture {
 public:
  explicit SwipeGesture(Container* object = nullptr, Directions directions = HORIZONTAL)
      : Gesture(Rank::SWIPE, object), directions_(directions) {}

  // In px per ms. A swipe is recognised at this speed, or when it has gone a sixth of an inch.
  void setMinimumSpeed(double speed) { minimumSpeed_ = speed; }

 protected:
  Verdict judge(const Stroke& stroke) const override;
  Point reported(const Stroke& stroke) const override { return along(stroke.offset, directions_); }

 private:
  Directions directions_;
  std::optional<double> minimumSpeed_;
};

}  // namespace stage
