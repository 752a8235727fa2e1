#pragma once

#include "common/layout/components/BoxDraggable.h"

namespace common {

// A column: components below each other, their left edges in line.
class VBox : public BoxDraggable {
 public:
  using BoxDraggable::BoxDraggable;

  double contentWidth() const override { return largestWidth(); }

 protected:
  void resetHorizontalAlign() override;
  void alignRight() override;
  void alignCentreHorizontal() override;
  void alignBottom() override;
  bool isColumn() const override { return true; }
};

}  // namespace common
