#pragma once

#include "stage/input/Gesture.h"

namespace stage {

// A drag that is reported step by step. Only movement along its directions lets it begin.
class PanGesture : public Gesture {
 public:
  explicit PanGesture(Container* object = nullptr, Directions directions = ANY)
      : Gesture(Rank::PAN, object), directions_(directions) {}

 protected:
  Verdict judge(const Stroke& stroke) const override;
  Point reported(const Stroke& stroke) const override { return stroke.step; }
  bool goesOn() const override { return true; }

 private:
  Directions directions_;
};

}  // namespace stage
