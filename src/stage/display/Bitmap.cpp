#include "stage/display/Bitmap.h"

namespace stage {

Bitmap::Bitmap(PixelBuffer* buffer, bool smoothing) : buffer_(buffer), smoothing_(smoothing) {}

void Bitmap::setBuffer(PixelBuffer* buffer) {
  if (buffer_ == buffer) return;
  const bool sameSize =
      buffer_ && buffer && buffer_->width() == buffer->width() && buffer_->height() == buffer->height();
  buffer_ = buffer;
  sameSize ? lookChanged() : contentChanged();
}

void Bitmap::setSmoothing(bool smoothing) {
  smoothing_ = smoothing;
  lookChanged();
}

void Bitmap::paintContent(Painter& painter, const Matrix& matrix, double opacity) const {
  if (buffer_ && !buffer_->disposed()) painter.bitmap(*buffer_, matrix, opacity, smoothing_);
}

Rectangle Bitmap::measureContent() const {
  return buffer_ ? Rectangle{0, 0, double(buffer_->width()), double(buffer_->height())} : Rectangle{};
}

}  // namespace stage
