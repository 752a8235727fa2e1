#pragma once

#include "stage/display/DisplayObject.h"

namespace stage {

// Shows one Drawing, sharp at any size.
class Picture : public DisplayObject {
 public:
  explicit Picture(Drawing* drawing = nullptr) : drawing_(drawing) {}

  Drawing* drawing() const { return drawing_; }
  void setDrawing(Drawing* drawing);

 protected:
  void paintContent(Painter& painter, const Matrix& matrix, double opacity) const override;
  Rectangle measureContent() const override;

 private:
  Ref<Drawing> drawing_;
};

}  // namespace stage
