#pragma once

#include "stage/drawing/Drawing.h"
#include "stage/drawing/Geometry.h"
#include "stage/drawing/Graphics.h"
#include "stage/drawing/PixelBuffer.h"

namespace stage {

// Where a picture of whole pixels is really put: one that is neither scaled nor turned stands on whole
// pixels, so that it stays sharp.
Matrix placeForPixels(const Matrix& matrix);

// What the walk through the display tree paints on: a buffer (BufferPainter) or the window (WindowPainter).
// Every matrix leads from the thing's own axes to the painter's pixels; opacities are those of the thing and
// all above it.
class Painter {
 public:
  virtual ~Painter() = default;

  virtual void bitmap(const PixelBuffer& buffer, const Matrix& matrix, double opacity, bool smooth) = 0;
  virtual void drawing(const Drawing& drawing, const Matrix& matrix, double opacity) = 0;
  virtual void graphics(const Graphics& graphics, const Matrix& matrix, double opacity) = 0;

  // Cuts all that follows to the shape, given in the painter's pixels, until popMask(). Masks nest.
  virtual void pushMask(const ConvexShape& shape) = 0;
  virtual void popMask() = 0;
};

}  // namespace stage
