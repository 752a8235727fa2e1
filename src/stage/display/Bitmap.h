#pragma once

#include "stage/display/DisplayObject.h"

namespace stage {

// Shows one pixel buffer, or none. Exchanging the buffer copies nothing and may be done in every frame.
class Bitmap : public DisplayObject {
 public:
  explicit Bitmap(PixelBuffer* buffer = nullptr, bool smoothing = false);

  PixelBuffer* buffer() const { return buffer_; }
  void setBuffer(PixelBuffer* buffer);
  // Scaled and turned pictures: between the pixels, or the nearest one. Kept when the buffer is exchanged.
  bool smoothing() const { return smoothing_; }
  void setSmoothing(bool smoothing);

 protected:
  void paintContent(Painter& painter, const Matrix& matrix, double opacity) const override;
  Rectangle measureContent() const override;

 private:
  Ref<PixelBuffer> buffer_;
  bool smoothing_;
};

}  // namespace stage
