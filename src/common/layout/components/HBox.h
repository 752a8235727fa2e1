#pragma once

#include "common/layout/components/BoxDraggable.h"

namespace common {

// A row: components side by side, their tops in line.
class HBox : public BoxDraggable {
 public:
  using BoxDraggable::BoxDraggable;

  double contentHeight() const override { return largestHeight(); }

 protected:
  void resetVerticalAlign() override;
  void alignCentreVertical() override;
};

}  // namespace common
