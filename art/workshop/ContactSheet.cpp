#include "workshop/ContactSheet.h"

#include <cairo.h>

#include <stdexcept>

#include "stage/library/ClipDocument.h"

namespace workshop {
namespace {

constexpr double PAGE_WIDTH = 1500, PAGE_HEIGHT = 1500, MARGIN = 16, GAP = 10, LINE_HEIGHT = 18;

void setColour(cairo_t* context, unsigned colour) {
  cairo_set_source_rgb(context, (colour >> 16) / 255.0, (colour >> 8 & 255) / 255.0, (colour & 255) / 255.0);
}

std::string labelsAt(const stage::ClipDocument& clip, int frame) {
  std::string text = std::to_string(frame);
  for (const auto& label : clip.labels())
    if (label.frame == frame) text += " " + label.name;
  return text;
}

}  // namespace

ContactSheet::ContactSheet(std::filesystem::path folder, double longestSide, double zoom)
    : folder_(std::move(folder)), longestSide_(longestSide), zoom_(zoom) {}

ContactSheet::~ContactSheet() {
  if (page_) cairo_destroy(page_);
}

int ContactSheet::finish() {
  if (!page_) return pages_;
  const auto path = folder_ / ("page-" + std::to_string(pages_) + ".png");
  auto* used = cairo_surface_create_for_rectangle(cairo_get_target(page_), 0, 0, PAGE_WIDTH,
                                                  std::min(y_, PAGE_HEIGHT));
  if (cairo_surface_write_to_png(used, path.c_str()) != CAIRO_STATUS_SUCCESS)
    throw std::runtime_error("the page cannot be written: " + path.string());
  cairo_surface_destroy(used);
  cairo_destroy(page_);
  page_ = nullptr;
  return pages_;
}

void ContactSheet::makeRoom(double height) {
  if (page_ && (y_ == MARGIN || y_ + height <= PAGE_HEIGHT - MARGIN)) return;
  finish();
  auto* surface = cairo_image_surface_create(CAIRO_FORMAT_RGB24, int(PAGE_WIDTH), int(PAGE_HEIGHT));
  page_ = cairo_create(surface);
  cairo_surface_destroy(surface);
  setColour(page_, 0x8C9099);
  cairo_paint(page_);
  ++pages_;
  y_ = MARGIN;
}

void ContactSheet::write(double x, double y, const std::string& text, unsigned colour) {
  cairo_select_font_face(page_, "Andika", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_BOLD);
  cairo_set_font_size(page_, 13);
  setColour(page_, colour);
  cairo_move_to(page_, x, y);
  cairo_show_text(page_, text.c_str());
}

void ContactSheet::addFault(const std::string& name, const std::string& fault) {
  makeRoom(2 * LINE_HEIGHT);
  write(MARGIN, y_ + LINE_HEIGHT, name + ": " + fault, 0x8A1010);
  y_ += 2 * LINE_HEIGHT;
}

double ContactSheet::widthOf(const std::string& text) {
  cairo_text_extents_t extents;
  cairo_text_extents(page_, text.c_str(), &extents);
  return extents.x_advance;
}

void ContactSheet::addRow(stage::ClipDocument& clip, int firstFrame, int lastFrame, double step, double scale,
                          unsigned ground) {
  const auto& bounds = clip.bounds();
  for (int frame = firstFrame; frame <= lastFrame; ++frame) {
    const double x = MARGIN + step * (frame - firstFrame);
    cairo_save(page_);
    cairo_translate(page_, x, y_);
    cairo_scale(page_, scale, scale);
    cairo_rectangle(page_, 0, 0, bounds.width, bounds.height);
    setColour(page_, ground);
    cairo_fill_preserve(page_);
    cairo_clip(page_);
    cairo_translate(page_, -bounds.x, -bounds.y);
    clip.paint(page_, frame);
    cairo_restore(page_);
  }
  y_ += bounds.height * scale + GAP;
}

void ContactSheet::add(const std::string& name, stage::ClipDocument& clip) {
  static constexpr unsigned LIGHT = 0xFFF6E3, DARK = 0x1F2A44;
  const auto& bounds = clip.bounds();
  const double scale = std::min(zoom_, longestSide_ / std::max(bounds.width, bounds.height));
  const double rowHeight = 2 * (bounds.height * scale + GAP) + LINE_HEIGHT;

  makeRoom(rowHeight + LINE_HEIGHT);
  char facts[200];
  snprintf(facts, sizeof facts, "  %gx%g, origin (%g, %g), %d frames, shown at %.2f", bounds.width,
           bounds.height, 0 - bounds.x, 0 - bounds.y, clip.frameCount(), scale);
  write(MARGIN, y_ + 12, name + facts, 0xFFFFFF);
  y_ += LINE_HEIGHT;
  double column = bounds.width * scale;
  for (int frame = 1; frame <= clip.frameCount(); ++frame)
    column = std::max(column, widthOf(labelsAt(clip, frame)));
  const double step = column + GAP;
  const int perRow = std::max(1, int((PAGE_WIDTH - 2 * MARGIN + GAP) / step));
  for (int first = 1; first <= clip.frameCount(); first += perRow) {
    const int last = std::min(first + perRow - 1, clip.frameCount());
    makeRoom(rowHeight);
    addRow(clip, first, last, step, scale, LIGHT);
    addRow(clip, first, last, step, scale, DARK);
    if (clip.frameCount() > 1)
      for (int frame = first; frame <= last; ++frame)
        write(MARGIN + step * (frame - first), y_ + 4, labelsAt(clip, frame), 0x1F2A44);
    y_ += LINE_HEIGHT;
  }
}

}  // namespace workshop
