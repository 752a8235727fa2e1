#pragma once

#include "stage/input/Gesture.h"

namespace stage {

// One tap: press and release with little movement between, and none that another gesture recognises.
class TapGesture : public Gesture {
 public:
  explicit TapGesture(Container* object = nullptr) : Gesture(Rank::TAP, object) {}

 protected:
  Verdict judge(const Stroke& stroke) const override;
};

}  // namespace stage
