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

std::vector<std::string> split(const std::string& words) {
  std::istringstream stream(words);
  return {std::istream_iterator<std::string>(stream), {}};
}

// Lines as full as possible.
std::size_t fewestLines(const std::vector<std::string>& words, double size, double width) {
  std::size_t lines = 0;
  std::string line;
  for (const auto& word : words) {
    if (PageWords::widthOf(word, FACE, size) > width) throw std::runtime_error("too long a word: " + word);
    const std::string longer = line.empty() ? word : line + " " + word;
    const bool fits = !line.empty() && PageWords::widthOf(longer, FACE, size) <= width;
    line = fits ? longer : word;
    lines += !fits;
  }
  return lines;
}

// As few lines as fit, about equally long, and rather broken between sentences.
std::vector<std::string> evenLines(const std::string& text, double size, double width) {
  constexpr double BETWEEN_SENTENCES = 0.35;  // how much less an uneven line counts there
  const auto words = split(text);
  const std::size_t count = fewestLines(words, size, width);
  const double mean = std::min(width, PageWords::widthOf(text, FACE, size) / double(count));
  struct Way {
    double cost = std::numeric_limits<double>::max();
    std::size_t from = 0;
  };
  // ways[n][i]: the best n lines that hold the first i words.
  std::vector ways(count + 1, std::vector<Way>(words.size() + 1));
  ways[0][0].cost = 0;
  for (std::size_t from = 0; from < words.size(); ++from) {
    std::string line;
    for (std::size_t to = from + 1; to <= words.size(); ++to) {
      line += (line.empty() ? "" : " ") + words[to - 1];
      const double length = PageWords::widthOf(line, FACE, size);
      if (length > width) break;
      const bool ends = std::string_view(".!?").find(line.back()) != std::string_view::npos;
      const double cost = std::pow((length - mean) / width, 2) * (ends ? BETWEEN_SENTENCES : 1);
      for (std::size_t n = 0; n < count; ++n)
        if (ways[n][from].cost + cost < ways[n + 1][to].cost)
          ways[n + 1][to] = {ways[n][from].cost + cost, from};
    }
  }
  std::vector<std::string> lines(count);
  for (std::size_t n = count, to = words.size(); n > 0; to = ways[n][to].from, --n)
    for (std::size_t i = ways[n][to].from; i < to; ++i)
      lines[n - 1] += (lines[n - 1].empty() ? "" : " ") + words[i];
  return lines;
}

// Paper from the upper edge down to a softly waving line, another one on each page.
std::string strip(double height, int page) {
  constexpr int WAVES = 7;
  const auto sway = [&](int i) { return height + (i % 2 ? 7 : -6) + 4 * std::sin(page * 2.3 + i * 1.9); };
  std::string path = "M0 0H468V" + decimal(sway(0));
  for (int i = 0; i < WAVES; ++i) {
    const double x = PAGE - PAGE * (i + 0.5) / WAVES, next = x - PAGE / WAVES / 2;
    path += "Q" + decimal(x) + " " + decimal(sway(i)) + " " + decimal(next) + " " +
            decimal((sway(i) + sway(i + 1)) / 2);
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
