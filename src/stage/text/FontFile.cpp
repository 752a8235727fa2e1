#include "stage/text/FontFile.h"

#include <stdexcept>

namespace stage {

namespace {

FT_Library engine() {
  static const FT_Library library = [] {
    FT_Library made;
    if (FT_Init_FreeType(&made)) throw std::runtime_error("the font engine does not start");
    return made;
  }();
  return library;
}

const cairo_user_data_key_t OUTLINES{};

cairo_status_t drawStep(cairo_scaled_font_t* font, unsigned long letter, cairo_t* context,
                        cairo_text_extents_t*) {
  cairo_font_face_t* steps = cairo_scaled_font_get_font_face(font);
  cairo_set_font_face(context,
                      static_cast<cairo_font_face_t*>(cairo_font_face_get_user_data(steps, &OUTLINES)));
  cairo_glyph_t glyph{letter / FontFile::STEPS, double(letter % FontFile::STEPS) / FontFile::STEPS, 0};
  cairo_device_to_user_distance(context, &glyph.x, &glyph.y);
  cairo_glyph_path(context, &glyph, 1);
  cairo_fill(context);
  return CAIRO_STATUS_SUCCESS;
}

cairo_font_face_t* inSteps(cairo_font_face_t* outlines) {
  cairo_font_face_t* steps = cairo_user_font_face_create();
  cairo_font_face_set_user_data(steps, &OUTLINES, outlines, nullptr);
  cairo_user_font_face_set_render_glyph_func(steps, drawStep);
  return steps;
}

}  // namespace

const FontFile* FontFile::open(const std::string& path) {
  static auto* files = new std::unordered_map<std::string, FontFile>;
  const auto known = files->find(path);
  if (known != files->end()) return &known->second;
  FT_Face face;
  if (FT_New_Face(engine(), path.c_str(), 0, &face)) throw std::runtime_error(path + " is no font");
  if (!FT_IS_SCALABLE(face)) {
    FT_Done_Face(face);
    throw std::runtime_error(path + " is no font of outlines");
  }
  FontFile& file = (*files)[path];
  file.face = face;
  file.drawn = inSteps(cairo_ft_font_face_create_for_ft_face(face, FT_LOAD_NO_HINTING));
  return &file;
}

std::pair<unsigned long, double> FontFile::glyph(char32_t letter) const {
  const auto known = glyphs.find(letter);
  if (known != glyphs.end()) return known->second;
  std::pair<unsigned long, double> found{FT_Get_Char_Index(face, letter), 0};
  if (found.first && FT_Load_Glyph(face, found.first, FT_LOAD_NO_SCALE | FT_LOAD_NO_HINTING) == 0)
    found.second = double(face->glyph->metrics.horiAdvance) / face->units_per_EM;
  glyphs.emplace(letter, found);
  return found;
}

}  // namespace stage
