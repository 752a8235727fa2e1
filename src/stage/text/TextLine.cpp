/*
 * Lays out and draws one line of text. The layout walks the text letter by letter, giving glyph
 * positions and the total width; measuring uses it without keeping glyphs, while a line on the
 * stage builds a fixed drawing from it. That drawing is replaced as a whole when the text or the
 * colour changes. Painting shifts each glyph to a whole device pixel and picks the variant drawn
 * for its fraction of a pixel.
 */
#include "stage/text/TextLine.h"

#include <glib.h>

#include "stage/drawing/FontUse.h"
#include "stage/text/FontFile.h"

namespace stage {

namespace {

constexpr double ASCENT = 0.95;
constexpr double DESCENT = 0.25;
constexpr double SLANT = 0.2126;  // the tangent of 12 degrees

struct Run {
  FontFace face;
  std::vector<cairo_glyph_t> glyphs;
};

// Splits the text into runs of one face; a letter that no face has is left blank.
double layOutRuns(std::string_view text, const TextFormat& format, std::vector<Run>* runs) {
  const Fonts& fonts = Fonts::instance();
  const FontFace face = fonts.find(format.use, format.font, format.bold, format.italic);
  if (!face.file) return 0;
  double x = 0;
  // Normalizing gives null for invalid UTF-8, so broken bytes are replaced first. Composing joins
  // a letter and its accent where one code point exists for both, because each code point is
  // looked up by itself.
  char* valid = g_utf8_make_valid(text.data(), static_cast<gssize>(text.size()));
  char* composed = g_utf8_normalize(valid, -1, G_NORMALIZE_DEFAULT_COMPOSE);
  for (const char* next = composed; next && *next; next = g_utf8_next_char(next)) {
    const char32_t letter = g_utf8_get_char(next);
    // Control characters, tabs and line breaks among them, take no room.
    if (letter < 32) continue;
    FontFace used = face;
    auto [glyph, advance] = face.file->glyph(letter);
    if (!glyph && fonts.fallback().file) {
      // The fallback takes over the slant of the wanted face, so the slant is the same in all runs
      // and comparing files is enough to split them.
      used = {fonts.fallback().file, face.slanted};
      std::tie(glyph, advance) = used.file->glyph(letter);
    }
    if (!glyph) {
      x += face.file->glyph(U' ').second * format.size;
      continue;
    }
    if (runs) {
      if (runs->empty() || runs->back().face.file != used.file) runs->push_back({used, {}});
      runs->back().glyphs.push_back({glyph, x, 0});
    }
    x += advance * format.size;
  }
  g_free(composed);
  g_free(valid);
  return x;
}

// Moves a letter to the left end of its pixel and takes its drawing for the step where it belongs.
void place(cairo_t* context, cairo_glyph_t& glyph) {
  cairo_user_to_device(context, &glyph.x, &glyph.y);
  // Were STEPS 4, x 10.3 would give 41 steps: pixel 10, variant 1. An x of 10.9 gives 44 steps:
  // pixel 11, variant 0. The drawn face thus numbers its glyphs in groups of STEPS.
  const double steps = std::round(glyph.x * FontFile::STEPS);
  glyph.x = std::floor(steps / FontFile::STEPS);
  glyph.index = glyph.index * FontFile::STEPS + static_cast<int>(steps - glyph.x * FontFile::STEPS);
  cairo_device_to_user(context, &glyph.x, &glyph.y);
}

class GlyphRuns : public Drawing {
 public:
  GlyphRuns(std::string_view text, const TextFormat& format)
      : width_(layOutRuns(text, format, &runs_)),
        size_(format.size),
        colour_(format.colour),
        opacity_(format.opacity) {}

  // At size 20 the box reaches from -19 to 5, 24 in height.
  Rectangle bounds() const override { return {0, -ASCENT * size_, width_, (ASCENT + DESCENT) * size_}; }

  void paint(cairo_t* context) const override {
    const FontUse fonts(context);
    cairo_font_options_t* options = cairo_font_options_create();
    cairo_font_options_set_antialias(options, CAIRO_ANTIALIAS_GRAY);
    cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
    cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
    cairo_set_font_options(context, options);
    cairo_font_options_destroy(options);
    const auto part = [this](int shift) { return (colour_ >> shift & 0xFF) / 255.0; };
    cairo_set_source_rgba(context, part(16), part(8), part(0), opacity_);
    for (const Run& run : runs_) {
      // Y grows downwards, so the negative factor leans the upper parts to the right: at size 20 a
      // point 10 above the baseline moves by 2.126.
      const cairo_matrix_t shape{size_, 0, run.face.slanted ? -SLANT * size_ : 0, size_, 0, 0};
      cairo_set_font_face(context, run.face.file->drawn);
      cairo_set_font_matrix(context, &shape);
      // A copy, since place() changes the glyphs and the next painting may come with another
      // transformation.
      std::vector<cairo_glyph_t> glyphs = run.glyphs;
      for (cairo_glyph_t& glyph : glyphs) place(context, glyph);
      cairo_show_glyphs(context, glyphs.data(), static_cast<int>(glyphs.size()));
    }
  }

 private:
  // Must stay declared before width_, whose initializer fills it.
  std::vector<Run> runs_;
  double width_;
  double size_;
  std::uint32_t colour_;
  double opacity_;
};

}  // namespace

TextLine::TextLine(std::string_view text, const TextFormat& format) : text_(text), format_(format) {
  layOut();
}

void TextLine::setText(std::string_view text) {
  if (text == text_) return;
  text_ = text;
  layOut();
}

void TextLine::setColour(std::uint32_t colour) {
  if (colour == format_.colour) return;
  format_.colour = colour;
  layOut();
}

void TextLine::layOut() { setDrawing(make<GlyphRuns>(text_, format_)); }

double TextLine::widthOf(std::string_view text, const TextFormat& format) {
  return layOutRuns(text, format, nullptr);
}

}  // namespace stage
