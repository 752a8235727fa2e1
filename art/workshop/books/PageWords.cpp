#include "workshop/books/PageWords.h"

#include <cairo.h>

#include <sstream>
#include <stdexcept>

#include "workshop/books/Decimal.h"

namespace workshop {
namespace {

constexpr double PAGE = 468;
constexpr double LINE = 1.28;  // of the size
constexpr double ABOVE_MARGIN = 15, ABOVE_WIDTH = 408;
// Along the lower edge the curling corners need room.
constexpr double BELOW_MARGIN = 26, BELOW_WIDTH = 352;
constexpr double EDGE = 20;  // from the words to the edge of the paper, where it waves
constexpr double MOST_HEIGHT = 216;
constexpr const char* FACE = "Andika";
constexpr const char* INK = "#3B2A1E";

double sizeFor(int age) {
  constexpr double sizes[] = {27, 25, 23, 22, 21, 20};
  return sizes[std::clamp(age, 5, 10) - 5];
}

std::vector<std::string> broken(const std::string& words, double size, double width) {
  std::vector<std::string> lines;
  std::istringstream stream(words);
  for (std::string word; stream >> word;) {
    if (PageWords::widthOf(word, FACE, size) > width) throw std::runtime_error("too long a word: " + word);
    if (!lines.empty() && PageWords::widthOf(lines.back() + " " + word, FACE, size) <= width)
      lines.back() += " " + word;
    else
      lines.push_back(word);
  }
  return lines;
}

// As few lines as fit, all about equally long.
std::vector<std::string> evenLines(const std::string& words, double size, double width) {
  auto lines = broken(words, size, width);
  for (double narrower = width - 8; narrower > width * 0.6; narrower -= 8) {
    try {
      auto even = broken(words, size, narrower);
      if (even.size() > lines.size()) break;
      lines = std::move(even);
    } catch (const std::runtime_error&) {
      break;
    }
  }
  return lines;
}

// Paper from the upper edge down to a softly waving line, another one on each page.
std::string strip(double height, int page) {
  std::string path = "M0 0H468V" + decimal(height + 3 * std::sin(page * 1.7));
  constexpr int WAVES = 5;
  for (int i = 1; i <= WAVES; ++i) {
    const double x = PAGE - PAGE * i / WAVES, sway = (i % 2 ? 9 : -7) + 5 * std::sin(page * 2.3 + i * 1.9);
    path += "Q" + decimal(x + PAGE / WAVES / 2) + " " + decimal(height + sway) + " " + decimal(x) + " " +
            decimal(height + 3 * std::sin(page * 1.7 + i * 2.1));
  }
  return path + "Z";
}

}  // namespace

double PageWords::widthOf(const std::string& text, const char* face, double size) {
  static cairo_t* const ruler = [] {
    auto* surface = cairo_image_surface_create(CAIRO_FORMAT_A8, 1, 1);
    auto* context = cairo_create(surface);
    cairo_surface_destroy(surface);
    auto* options = cairo_font_options_create();
    cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
    cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
    cairo_set_font_options(context, options);
    cairo_font_options_destroy(options);
    return context;
  }();
  cairo_select_font_face(ruler, face, CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_BOLD);
  cairo_set_font_size(ruler, size);
  cairo_text_extents_t extents;
  cairo_text_extents(ruler, text.c_str(), &extents);
  return extents.x_advance;
}

PageWords::PageWords(const std::string& words, int age, bool below) : size_(sizeFor(age)), below_(below) {
  if (words.empty()) return;
  lines_ = evenLines(words, size_, below ? BELOW_WIDTH : ABOVE_WIDTH);
  height_ = (below ? BELOW_MARGIN : ABOVE_MARGIN) + double(lines_.size()) * size_ * LINE + EDGE;
  if (height_ <= MOST_HEIGHT) return;
  throw std::runtime_error("the words take " + std::to_string(lines_.size()) + " lines; there is room for " +
                           std::to_string(int((MOST_HEIGHT - ABOVE_MARGIN - EDGE) / (size_ * LINE))));
}

void PageWords::draw(const Colour& paper, int page, pugi::xml_node group) const {
  if (lines_.empty()) return;
  const double edge = height_ - 10;
  for (const double thickness : {5.0, 0.0}) {
    auto path = group.append_child("path");
    path.append_attribute("d") = strip(edge + thickness, page).c_str();
    path.append_attribute("fill") = (thickness > 0 ? paper.times({214, 196, 170}) : paper).text().c_str();
    if (below_) path.append_attribute("transform") = "matrix(1 0 0 -1 0 468)";
  }
  auto text = group.append_child("g");
  text.append_attribute("font-family") = FACE;
  text.append_attribute("font-weight") = "700";
  text.append_attribute("font-size") = decimal(size_).c_str();
  text.append_attribute("text-anchor") = "middle";
  text.append_attribute("fill") = INK;
  double y = (below_ ? PAGE - height_ + EDGE - 2 : ABOVE_MARGIN) + size_ * 0.95;
  for (const auto& line : lines_) {
    auto row = text.append_child("text");
    row.append_attribute("x") = "234";
    row.append_attribute("y") = decimal(y).c_str();
    row.text() = line.c_str();
    y += size_ * LINE;
  }
}

}  // namespace workshop
