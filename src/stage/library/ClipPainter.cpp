/*
 * Renders one SVG text through a librsvg handle that is made when first needed and changed from
 * frame to frame by a style sheet. The public methods take the mutex, while readDrawing and
 * showFrame expect it to be held already. Painting into pixels wraps them in a cairo context, goes
 * through the other paint and then drops the handle of a still picture.
 */
#include "stage/library/ClipPainter.h"

#include <cairo.h>
#include <librsvg/rsvg.h>

#include <algorithm>
#include <optional>
#include <stdexcept>

#include "stage/drawing/FontUse.h"

namespace stage {
namespace {

void unrefHandle(RsvgHandle* handle) {
  if (handle) g_object_unref(handle);
}

[[noreturn]] void fail(const std::string& what, GError* error) {
  const std::string reason = error ? error->message : "unknown reason";
  g_clear_error(&error);
  throw std::runtime_error(what + ": " + reason);
}

}  // namespace

ClipPainter::ClipPainter(std::string drawing, std::vector<ClipMotion> motions, int frameCount,
                         const Rectangle& bounds)
    : drawing_(std::move(drawing)),
      hasText_(drawing_.find("<text") != drawing_.npos),
      handle_(nullptr, unrefHandle),
      motions_(std::move(motions)),
      frameCount_(frameCount),
      bounds_(bounds) {}

void ClipPainter::read() {
  std::lock_guard lock(mutex_);
  readDrawing();
}

void ClipPainter::readDrawing() {
  if (handle_) return;
  GError* error = nullptr;
  handle_.reset(
      rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(drawing_.data()), drawing_.size(), &error));
  if (!handle_) fail("the picture cannot be read", error);
  // A moving clip keeps its handle for good, so its text is not needed again; a still one needs it
  // for the next reading. The swap releases the memory, which clear() need not do.
  if (!isStill()) std::string().swap(drawing_);
}

void ClipPainter::forgetReading() {
  std::lock_guard lock(mutex_);
  if (isStill()) handle_ = nullptr;
}

void ClipPainter::paint(cairo_t* context, int frame) {
  std::lock_guard lock(mutex_);
  readDrawing();
  showFrame(std::clamp(frame, 1, frameCount_));
  std::optional<FontUse> fonts;
  if (hasText_) fonts.emplace(context);
  // The viewBox goes onto a rectangle of the same place and size, so one unit of the clip is one
  // unit of the context.
  const RsvgRectangle place{bounds_.x, bounds_.y, bounds_.width, bounds_.height};
  GError* error = nullptr;
  if (!rsvg_handle_render_document(handle_.get(), context, &place, &error))
    fail("the picture cannot be drawn", error);
}

void ClipPainter::paint(std::uint32_t* pixels, int width, int height, const Matrix& matrix, int frame) {
  const auto end = [](cairo_t* context) { cairo_destroy(context); };
  cairo_surface_t* surface = cairo_image_surface_create_for_data(
      reinterpret_cast<unsigned char*>(pixels), CAIRO_FORMAT_ARGB32, width, height, width * 4);
  const std::unique_ptr<cairo_t, decltype(end)> context(cairo_create(surface), end);
  // The context has its own reference to the surface, so this one can go at once.
  cairo_surface_destroy(surface);
  const cairo_matrix_t turned{matrix.a, matrix.b, matrix.c, matrix.d, matrix.tx, matrix.ty};
  cairo_set_matrix(context.get(), &turned);
  paint(context.get(), frame);
  // This takes the mutex itself, so it has to wait until paint has released it.
  forgetReading();
}

void ClipPainter::showFrame(int frame) {
  if (motions_.empty() || frame == shownFrame_) return;
  std::string sheet;
  for (std::size_t i = 0; i < motions_.size(); ++i)
    sheet += "#" + motionId(i) + "{" + motions_[i].style(frame) + "}\n";
  GError* error = nullptr;
  const auto* bytes = reinterpret_cast<const guint8*>(sheet.data());
  if (!rsvg_handle_set_stylesheet(handle_.get(), bytes, sheet.size(), &error))
    fail("the frame cannot be set", error);
  // Set only after success, so a frame that failed is tried again. The 0 it starts with is no
  // frame, so the first one is always set.
  shownFrame_ = frame;
}

}  // namespace stage
