#include <cairo.h>

#include "bench/Figures.h"
#include "stage/Runtime.h"
#include "stage/display/Snapshot.h"
#include "stage/text/TextLine.h"

namespace {

// One word as the runtime gave it to the drawing library, to be drawn again without the runtime.
struct Call {
  cairo_font_face_t* face;
  cairo_matrix_t size;
  std::vector<cairo_glyph_t> glyphs;
  double width;
};

std::vector<Call>* record = nullptr;

constexpr int WORDS = 1000;
constexpr int RUNS = 11;
constexpr double SIZE = 24;

}  // namespace

// The linker leads the runtime's calls here.
extern "C" void __real_cairo_show_glyphs(cairo_t*, const cairo_glyph_t*, int);
extern "C" void __wrap_cairo_show_glyphs(cairo_t* context, const cairo_glyph_t* glyphs, int count) {
  if (record) {
    Call call{cairo_get_font_face(context), {}, {glyphs, glyphs + count}, 0};
    cairo_get_font_matrix(context, &call.size);
    record->push_back(std::move(call));
  }
  __real_cairo_show_glyphs(context, glyphs, count);
}

namespace {

using stage::PixelBuffer;
using stage::Ref;

// All different, so that none is there before it is drawn.
std::vector<std::string> differentWords() {
  constexpr const char* STARTS[] = {"b", "cl", "d", "fr", "g", "h", "m", "pl", "st", "w"};
  constexpr const char* MIDDLES[] = {"a", "e", "i", "o", "u", "ea", "ai", "oo", "ou", "ee"};
  constexpr const char* ENDS[] = {"t", "nd", "ll", "ring", "sted", "per", "rk", "mble", "ce", "ss"};
  std::vector<std::string> words;
  for (int i = 0; i < WORDS; ++i) words.push_back(std::string(STARTS[i / 100]) + MIDDLES[i / 10 % 10] + ENDS[i % 10]);
  return words;
}

Ref<PixelBuffer> drawWord(const std::string& word) {
  return stage::PictureCache::instance().get("cffOrvantSwis 24 " + word, [&word] {
    const auto line = stage::make<stage::TextLine>(word, stage::TextFormat{"cffOrvantSwis", SIZE, 0x203050});
    const auto picture = stage::make<PixelBuffer>(std::ceil(line->width()), 1.6 * SIZE);
    drawInto(*picture, *line, {1, 0, 0, 1, 0, SIZE});
    return picture;
  });
}

void drawAgain(const std::vector<Call>& calls) {
  cairo_font_options_t* options = cairo_font_options_create();
  cairo_font_options_set_antialias(options, CAIRO_ANTIALIAS_GRAY);
  cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
  cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
  for (const Call& call : calls) {
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, static_cast<int>(call.width),
                                                          static_cast<int>(1.6 * SIZE));
    cairo_t* context = cairo_create(surface);
    cairo_translate(context, 0, SIZE);
    cairo_set_font_options(context, options);
    cairo_set_source_rgba(context, 0.125, 0.1875, 0.3125, 1);
    cairo_set_font_face(context, call.face);
    cairo_set_font_matrix(context, &call.size);
    __real_cairo_show_glyphs(context, call.glyphs.data(), static_cast<int>(call.glyphs.size()));
    cairo_destroy(context);
    cairo_surface_destroy(surface);
  }
  cairo_font_options_destroy(options);
}

}  // namespace

void measureWords() {
  using namespace stage;
  Runtime runtime(StartOptions::driven());
  Fonts::instance().add(Fonts::Use::RICH, "cffOrvantSwis", Library::instance().dataFolder() + "/fonts/Andika-Bold.ttf", true);
  const std::vector<std::string> words = differentWords();
  const auto drawAll = [&] {
    for (const std::string& word : words) drawWord(word);
  };

  std::vector<Call> calls;
  record = &calls;
  drawAll();
  record = nullptr;
  for (std::size_t i = 0; i < words.size(); ++i) calls[i].width = drawWord(words[i])->width();

  figures::Comparison first;
  figures::Comparison again;
  for (int run = 0; run < RUNS; ++run) {
    PictureCache::instance().clear();
    Graveyard::empty();
    first.ours.push_back(figures::milliseconds(drawAll));
    again.ours.push_back(figures::milliseconds(drawAll));
    first.bare.push_back(figures::milliseconds([&] { drawAgain(calls); }));
  }
  again.bare = first.bare;
  figures::print("text of 1,000 words, the first time", figures::fastest(first.ours), "ms");
  figures::print("the same to the bare drawing calls", first.ratio(), "times");
  figures::print("the second time to the bare drawing calls", again.ratio(), "times");
}
