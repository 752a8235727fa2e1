/*
 * Draws a level and flights through it into a PNG, cut into rows that lie under each other. For
 * each row writeLevelPicture() moves the level so that the right stretch falls into it, and
 * drawAll() draws everything while the clip hides the rest. The level must not be empty, as its
 * last record gives the length.
 */
#include "flights/LevelPicture.h"

#include <cairo.h>

#include <cmath>
#include <map>
#include <memory>
#include <numbers>
#include <stdexcept>

#include "penpen/flight/PenpenGameRules.h"
#include "penpen/pobs/PobKind.h"

namespace levels {
namespace {

using penpen::PenpenGameRules;

constexpr double ROW_LENGTH = 4000;
constexpr double ROW_HEIGHT = 800;
constexpr double SCALE = 0.4;

// An itemType that is drawn needs an entry here, for at() throws when it finds none.
const std::map<std::string_view, std::uint32_t> COLOURS = {
    {"RedFish", 0xB93A32},     {"GoldFish", 0xF6B042},    {"SilvFish", 0x5E6875},
    {"Fuel", 0xF2765B},        {"Life", 0x1F2A44},        {"Slowmo", 0xA77BD0},
    {"MountObst01", 0x7A4E2A}, {"MountObst02", 0xB5793F}, {"WaterObst01", 0x14617A},
    {"WaterObst02", 0x5F3F8E}, {"CaveObst01", 0x5E6875},  {"CaveObst02", 0xA9B2BD},
    {"EndPortal", 0x7DBB4C}};

void setColour(cairo_t* cairo, std::uint32_t rgb, double alpha = 1) {
  cairo_set_source_rgba(cairo, (rgb >> 16) / 255.0, (rgb >> 8 & 255) / 255.0, (rgb & 255) / 255.0, alpha);
}

void drawShapes(cairo_t* cairo, const common::PobObject& record, double scale, double alpha) {
  cairo_save(cairo);
  cairo_translate(cairo, record.origX, record.origY);
  cairo_scale(cairo, scale, scale);
  for (const penpen::PobShape& shape : penpen::PobKind::find(record.itemType)->shapes) {
    // Without this a line would join the arc to the shape before it. The shapes are filled
    // together, so that overlaps don't grow denser when alpha is below 1.
    cairo_new_sub_path(cairo);
    if (shape.corners.empty()) cairo_arc(cairo, 0, 0, shape.radius, 0, 2 * std::numbers::pi);
    for (const stage::Point& corner : shape.corners) cairo_line_to(cairo, corner.x, corner.y);
    cairo_close_path(cairo);
  }
  setColour(cairo, COLOURS.at(record.itemType), alpha);
  cairo_fill(cairo);
  cairo_restore(cairo);
}

void drawAll(cairo_t* cairo, penpen::Level level, const std::vector<std::vector<double>>& flights) {
  setColour(cairo, 0x4FA9D8, 0.4);
  cairo_rectangle(cairo, 0, PenpenGameRules::TOP_BOUNDARY - 22, level.back().origX,
                  PenpenGameRules::BOTTOM_BOUNDARY - PenpenGameRules::TOP_BOUNDARY + 44);
  cairo_fill(cairo);
  for (const common::PobObject& record : level) {
    // The picture grows with the scale, what can be touched doesn't.
    if (record.scale != 1) drawShapes(cairo, record, record.scale, 0.4);
    drawShapes(cairo, record, 1, 1);
  }
  for (const std::vector<double>& flight : flights) {
    cairo_new_sub_path(cairo);
    for (size_t frame = 0; frame < flight.size(); ++frame)
      cairo_line_to(cairo, PenpenGameRules::PENPEN_ORIG_X + PenpenGameRules::ORIG_X_VELOC * double(frame),
                    flight[frame]);
  }
  setColour(cairo, 0xFFFFFF);
  cairo_set_line_width(cairo, 5);
  cairo_stroke(cairo);
}

}  // namespace

void writeLevelPicture(penpen::Level level, const std::vector<std::vector<double>>& flights,
                       const std::string& path) {
  // With the portal at 7230, 7330 / 4000 is 1.83, which makes 2 rows, each 1600 by 320 pixels.
  const int rows = int(std::ceil((level.back().origX + 100) / ROW_LENGTH));
  const std::unique_ptr<cairo_surface_t, void (*)(cairo_surface_t*)> surface(
      cairo_image_surface_create(CAIRO_FORMAT_RGB24, int(ROW_LENGTH * SCALE), int(rows * ROW_HEIGHT * SCALE)),
      cairo_surface_destroy);
  const std::unique_ptr<cairo_t, void (*)(cairo_t*)> cairo(cairo_create(surface.get()), cairo_destroy);
  setColour(cairo.get(), 0xD9F1FB);
  cairo_paint(cairo.get());
  cairo_scale(cairo.get(), SCALE, SCALE);
  for (int row = 0; row < rows; ++row) {
    // A clip can only shrink and moves add up, so each row has to start from the saved state.
    cairo_save(cairo.get());
    // Set before the move, so it counts in the picture's own units. In row 1 the move then brings
    // (5000, 400) to (1000, 1200). The 10 left out keep a strip of background between rows.
    cairo_rectangle(cairo.get(), 0, row * ROW_HEIGHT, ROW_LENGTH, ROW_HEIGHT - 10);
    cairo_clip(cairo.get());
    cairo_translate(cairo.get(), -row * ROW_LENGTH, row * ROW_HEIGHT);
    drawAll(cairo.get(), level, flights);
    cairo_restore(cairo.get());
  }
  // Cairo returns a surface in an error state, not null, when it can't create one, so that failure
  // shows up here too.
  if (cairo_surface_write_to_png(surface.get(), path.c_str()) != CAIRO_STATUS_SUCCESS)
    throw std::runtime_error("Can't write " + path);
}

}  // namespace levels
