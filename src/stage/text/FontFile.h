#pragma once

#include <cairo-ft.h>

#include <string>
#include <unordered_map>

namespace stage {

// An opened font file with what drawing and measuring need of it. Opened once and kept for the whole run,
// because the painters keep scaled faces of their own. For the .cpp files of this folder only.
struct FontFile {
  // Letters stand on whole pixels; so that they are evenly spaced, each can be drawn this many ways within
  // its pixel.
  static constexpr int STEPS = 4;

  FT_Face face = nullptr;
  // Its letter number is the glyph number times STEPS, plus the step to the right.
  cairo_font_face_t* drawn = nullptr;
  mutable std::unordered_map<char32_t, std::pair<unsigned long, double>> glyphs;

  // Glyph number (0: none) and advance at size 1.
  std::pair<unsigned long, double> glyph(char32_t letter) const;

  // Throws when the file is no font.
  static const FontFile* open(const std::string& path);
};

}  // namespace stage
