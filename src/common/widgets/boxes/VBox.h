#pragma once

#include "common/widgets/boxes/BoxDraggable.h"

namespace common {

// A column: components below each other, their left edges in line.
class VBox : public BoxDraggable {
 public:
  using BoxDraggable::BoxDraggable;

 protected:
  bool lineUp(Axis axis, Align) const override { return axis == Axis::Y; }
};

}  // namespace common
