#pragma once

#include <vector>

#include "stage/drawing/Drawing.h"
#include "stage/drawing/PixelBuffer.h"
#include "stage/events/Ref.h"

namespace stage {

// The pictures that the window painter keeps of one Drawing, one for each size at which it is shown.
class DrawingLooks : public Drawing::Look {
 public:
  struct One {
    double scaleX;
    double scaleY;
    Ref<PixelBuffer> picture;
    // From the picture's pixels to the drawing's own axes.
    Matrix toDrawing;
    std::uint64_t shown;
  };

  // The drawing's picture for this scale. `turn` counts the pictures of the stage; what the last one did not
  // show any more is dropped.
  static const One& of(const Drawing& drawing, const Matrix& matrix, std::uint64_t turn);

 private:
  std::vector<One> looks_;
};

}  // namespace stage
