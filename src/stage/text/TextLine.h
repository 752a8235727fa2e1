#pragma once

#include "stage/display/Picture.h"
#include "stage/text/TextFormat.h"

namespace stage {

// One text laid out as ONE line, without kerning, ligatures, letter spacing and width limit. Its origin is
// the left end of its baseline. Its box never follows the ink: the width is the sum of the letters' advances,
// the height 1.2 times the size, 0.95 above the baseline and 0.25 below, for every face.
class TextLine : public Picture {
 public:
  TextLine(std::string_view text, const TextFormat& format);

  const std::string& text() const { return text_; }
  const TextFormat& format() const { return format_; }
  void setText(std::string_view text);
  // Keeps the size.
  void setColour(std::uint32_t colour);

  static double widthOf(std::string_view text, const TextFormat& format);

 private:
  void layOut();

  std::string text_;
  TextFormat format_;
};

}  // namespace stage
