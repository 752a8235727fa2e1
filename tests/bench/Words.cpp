#include <cairo-ft.h>

#include <stdexcept>

#include "bench/Figures.h"
#include "stage/Runtime.h"
#include "stage/display/Snapshot.h"
#include "stage/text/TextLine.h"

namespace {

constexpr int WORDS = 1000;
constexpr int RUNS = 51;
constexpr double SIZE = 24;

}  // namespace

std::vector<std::string> figures::differentWords() {
  constexpr const char* STARTS[] = {"b", "cl", "d", "fr", "g", "h", "m", "pl", "st", "w"};
  constexpr const char* MIDDLES[] = {"a", "e", "i", "o", "u", "ea", "ai", "oo", "ou", "ee"};
  constexpr const char* ENDS[] = {"t", "nd", "ll", "ring", "sted", "per", "rk", "mble", "ce", "ss"};
  std::vector<std::string> words;
  for (int i = 0; i < WORDS; ++i)
    words.push_back(std::string(STARTS[i / 100]) + MIDDLES[i / 10 % 10] + ENDS[i % 10]);
  return words;
}

namespace {

using stage::PixelBuffer;
using stage::Ref;

Ref<PixelBuffer> drawWord(const std::string& word) {
  return stage::PictureCache::instance().get("cffOrvantSwis 24 " + word, [&word] {
    const auto line = stage::make<stage::TextLine>(word, stage::TextFormat{"cffOrvantSwis", SIZE, 0x203050});
    const auto picture = stage::make<PixelBuffer>(std::ceil(line->width()), 1.6 * SIZE);
    drawInto(*picture, *line, {1, 0, 0, 1, 0, SIZE});
    return picture;
  });
}

// The same without the runtime: each word measured and drawn into a buffer of its own.
class BareText {
 public:
  explicit BareText(const std::string& font) {
    FT_Init_FreeType(&library_);
    if (FT_New_Face(library_, font.c_str(), 0, &file_)) throw std::runtime_error("no font " + font);
    face_ = cairo_ft_font_face_create_for_ft_face(file_, FT_LOAD_NO_HINTING);
    cairo_font_options_set_antialias(options_, CAIRO_ANTIALIAS_GRAY);
    cairo_font_options_set_hint_style(options_, CAIRO_HINT_STYLE_NONE);
    cairo_font_options_set_hint_metrics(options_, CAIRO_HINT_METRICS_OFF);
    const cairo_matrix_t size{SIZE, 0, 0, SIZE, 0, 0};
    const cairo_matrix_t upright{1, 0, 0, 1, 0, 0};
    scaled_ = cairo_scaled_font_create(face_, &size, &upright, options_);
  }
  ~BareText() {
    clear();
    cairo_scaled_font_destroy(scaled_);
    cairo_font_face_destroy(face_);
    cairo_font_options_destroy(options_);
  }

  void draw(const std::vector<std::string>& words) {
    for (const std::string& word : words) draw(word);
  }
  void clear() {
    for (cairo_surface_t* surface : surfaces_) cairo_surface_destroy(surface);
    surfaces_.clear();
  }

 private:
  void draw(const std::string& word) {
    cairo_glyph_t* glyphs = nullptr;
    int count = 0;
    cairo_scaled_font_text_to_glyphs(scaled_, 0, SIZE, word.c_str(), static_cast<int>(word.size()), &glyphs,
                                     &count, nullptr, nullptr, nullptr);
    cairo_text_extents_t box;
    cairo_scaled_font_glyph_extents(scaled_, glyphs, count, &box);
    cairo_surface_t* surface = cairo_image_surface_create(
        CAIRO_FORMAT_ARGB32, static_cast<int>(std::ceil(box.x_advance)), static_cast<int>(1.6 * SIZE));
    cairo_t* context = cairo_create(surface);
    cairo_set_scaled_font(context, scaled_);
    cairo_set_source_rgb(context, 0.125, 0.1875, 0.3125);
    cairo_show_glyphs(context, glyphs, count);
    cairo_destroy(context);
    cairo_glyph_free(glyphs);
    surfaces_.push_back(surface);
  }

  FT_Library library_;
  FT_Face file_;
  cairo_font_face_t* face_;
  cairo_font_options_t* options_ = cairo_font_options_create();
  cairo_scaled_font_t* scaled_;
  std::vector<cairo_surface_t*> surfaces_;
};

}  // namespace

void measureWords() {
  using namespace stage;
  Runtime runtime(StartOptions::driven());
  const std::string font = Library::instance().dataFolder() + "/fonts/Andika-Bold.ttf";
  Fonts::instance().add(Fonts::Use::RICH, "cffOrvantSwis", font, true);
  const std::vector<std::string> words = figures::differentWords();
  BareText bare(font);
  const auto drawAll = [&] {
    for (const std::string& word : words) drawWord(word);
  };
  // Both have their letters ready from here on.
  drawAll();
  bare.draw(words);

  figures::Comparison first;
  figures::Comparison again;
  for (int run = 0; run < RUNS; ++run) {
    PictureCache::instance().clear();
    bare.clear();
    Graveyard::empty();
    first.ours.push_back(figures::milliseconds(drawAll));
    again.ours.push_back(figures::milliseconds(drawAll));
    first.bare.push_back(figures::milliseconds([&] { bare.draw(words); }));
  }
  again.bare = first.bare;
  figures::print("text of 1,000 words, the first time", figures::fastest(first.ours), "ms");
  figures::print("the same to the bare drawing calls", first.ratio(), "times");
  figures::print("the second time to the bare drawing calls", again.ratio(), "times");
}
