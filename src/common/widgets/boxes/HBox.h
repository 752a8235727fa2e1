#pragma once

#include "common/widgets/boxes/BoxDraggable.h"

namespace common {

// A row: components side by side, their tops in line.
class HBox : public BoxDraggable {
 public:
  using BoxDraggable::BoxDraggable;

 protected:
  bool lineUp(Axis axis, Align) const override { return axis == Axis::X; }
};

}  // namespace common
