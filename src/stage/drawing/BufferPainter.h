#pragma once

#include "stage/drawing/Painter.h"

namespace stage {

// Paints into a pixel buffer at once, over what is there, with the best edges.
class BufferPainter : public Painter {
 public:
  explicit BufferPainter(PixelBuffer& buffer);
  ~BufferPainter() override;

  void bitmap(const PixelBuffer& buffer, const Matrix& matrix, double opacity, bool smooth) override;
  void drawing(const Drawing& drawing, const Matrix& matrix, double opacity) override;
  void graphics(const Graphics& graphics, const Matrix& matrix, double opacity) override;
  void pushMask(const ConvexShape& shape) override;
  void popMask() override;

 private:
  PixelBuffer& buffer_;
  cairo_t* context_;
};

}  // namespace stage
