#include "stage/display/Picture.h"

namespace stage {

void Picture::setDrawing(Drawing* drawing) {
  if (drawing_ == drawing) return;
  drawing_ = drawing;
  contentChanged();
}

void Picture::paintContent(Painter& painter, const Matrix& matrix, double opacity) const {
  if (drawing_) painter.drawing(*drawing_, matrix, opacity);
}

Rectangle Picture::measureContent() const { return drawing_ ? drawing_->bounds() : Rectangle{}; }

}  // namespace stage
