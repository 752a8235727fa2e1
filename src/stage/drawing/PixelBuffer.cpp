#include "stage/drawing/PixelBuffer.h"

#include <cairo.h>

#include <stdexcept>

#include "stage/drawing/VisibleChanges.h"
#include "stage/events/ErrorHook.h"

namespace stage {

namespace {

constexpr int LARGEST_SIDE = 16384;

int wholeSide(double side) {
  return std::isfinite(side) ? static_cast<int>(std::clamp(side, 1.0, double(LARGEST_SIDE))) : 1;
}

std::uint32_t premultiplied(std::uint32_t colour) {
  const std::uint32_t alpha = colour >> 24;
  const auto part = [&](int shift) { return (((colour >> shift) & 0xFF) * alpha + 127) / 255 << shift; };
  return alpha << 24 | part(16) | part(8) | part(0);
}

std::uint32_t over(std::uint32_t top, std::uint32_t below) {
  const std::uint32_t rest = 255 - (top >> 24);
  if (rest == 0) return top;
  const auto part = [&](int shift) { return (((below >> shift) & 0xFF) * rest + 127) / 255 << shift; };
  return top + (part(24) | part(16) | part(8) | part(0));
}

}  // namespace

PixelBuffer::PixelBuffer(double width, double height, bool transparent, std::uint32_t fill)
    : width_(wholeSide(width)), height_(wholeSide(height)), transparent_(transparent) {
  const std::uint32_t colour = premultiplied(transparent ? fill : fill | 0xFF000000);
  // Clearing memory is much faster than filling it, and most buffers start empty.
  pixels_.resize(static_cast<std::size_t>(width_) * height_);
  if (colour) std::fill(pixels_.begin(), pixels_.end(), colour);
}

PixelBuffer::PixelBuffer(double width, double height, DrawingThreads::Work work)
    : width_(wholeSide(width)), height_(wholeSide(height)), transparent_(true), work_(std::move(work)) {
  drawing_ = std::make_shared<DrawingThreads::Task>(width_, height_, work_);
  if (DrawingThreads::exists()) DrawingThreads::instance().draw(drawing_);
}

void PixelBuffer::takeDrawing() const {
  const auto drawing = std::exchange(drawing_, nullptr);
  guarded("a picture", [&] { pixels_ = drawing->take(); });
  pixels_.resize(static_cast<std::size_t>(width_) * height_);
}

void PixelBuffer::dispose() {
  disposed_ = true;
  width_ = height_ = 0;
  drawing_ = nullptr;
  std::vector<std::uint32_t>().swap(pixels_);
  texture.reset();
  changed();
}

void PixelBuffer::changed() {
  work_ = nullptr;
  ++version_;
  ++visibleChanges;
}

void PixelBuffer::forgetPixels() const {
  if (!work_ || drawing_) return;
  std::vector<std::uint32_t>().swap(pixels_);
  drawing_ = std::make_shared<DrawingThreads::Task>(width_, height_, work_);
}

void PixelBuffer::copyPixels(const PixelBuffer& from, const Rectangle& part, Point to) {
  const int left = static_cast<int>(part.x);
  const int top = static_cast<int>(part.y);
  const int dx = static_cast<int>(to.x) - left;
  const int dy = static_cast<int>(to.y) - top;
  const int x0 = std::max({left, 0, -dx});
  const int y0 = std::max({top, 0, -dy});
  const int x1 = std::min({static_cast<int>(part.right()), from.width_, width_ - dx});
  const int y1 = std::min({static_cast<int>(part.bottom()), from.height_, height_ - dy});
  for (int y = y0; y < y1; ++y) {
    const std::uint32_t* row = from.pixels() + static_cast<std::size_t>(y) * from.width_;
    std::uint32_t* target = pixels() + static_cast<std::size_t>(y + dy) * width_ + dx;
    for (int x = x0; x < x1; ++x) target[x] = over(row[x], target[x]);
  }
  changed();
}

void PixelBuffer::drawScaled(const PixelBuffer& from) {
  if (from.disposed_ || disposed_) return;
  for (int y = 0; y < height_; ++y) {
    const std::uint32_t* row =
        from.pixels() + static_cast<std::size_t>(y) * from.height_ / height_ * from.width_;
    std::uint32_t* target = pixels() + static_cast<std::size_t>(y) * width_;
    for (int x = 0; x < width_; ++x)
      target[x] = over(row[static_cast<std::size_t>(x) * from.width_ / width_], target[x]);
  }
  changed();
}

std::uint32_t PixelBuffer::pixel(int x, int y) const {
  if (x < 0 || y < 0 || x >= width_ || y >= height_) return 0;
  const std::uint32_t colour = pixels()[static_cast<std::size_t>(y) * width_ + x];
  const std::uint32_t alpha = colour >> 24;
  if (alpha == 0) return 0;
  const auto part = [&](int shift) {
    return std::min(255u, ((colour >> shift & 0xFF) * 255 + alpha / 2) / alpha) << shift;
  };
  return alpha << 24 | part(16) | part(8) | part(0);
}

void PixelBuffer::writePng(const std::string& path) const {
  auto* bytes = reinterpret_cast<unsigned char*>(const_cast<std::uint32_t*>(pixels()));
  cairo_surface_t* surface = cairo_image_surface_create_for_data(
      bytes, transparent_ ? CAIRO_FORMAT_ARGB32 : CAIRO_FORMAT_RGB24, width_, height_, width_ * 4);
  const cairo_status_t status = cairo_surface_write_to_png(surface, path.c_str());
  cairo_surface_destroy(surface);
  if (status != CAIRO_STATUS_SUCCESS) throw std::runtime_error(path + ": " + cairo_status_to_string(status));
}

}  // namespace stage
