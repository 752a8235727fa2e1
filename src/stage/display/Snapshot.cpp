#include "stage/display/Snapshot.h"

#include "stage/drawing/BufferPainter.h"

namespace stage {

void drawInto(PixelBuffer& buffer, const DisplayObject& object, const Matrix& matrix) {
  if (buffer.disposed()) return;
  BufferPainter painter(buffer);
  object.paint(painter, matrix, 1);
}

}  // namespace stage
