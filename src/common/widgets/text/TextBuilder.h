#pragma once

#include "common/widgets/text/FteTextComponent.h"

namespace common {

// Turns strings into elements, and elements into one line or a whole text.
struct TextBuilder {
  static constexpr const char* DEFAULT_FONT = FontConsts::CFF_ORVANT_SWISS_BOLD;
  static constexpr int DEFAULT_FONT_SIZE = 20;
  static constexpr int DEFAULT_TEXT_BLOCK_WIDTH = 500;

  using Styles = std::vector<std::string_view>;

  // A word for each piece between single blanks, and a break after each line, the last one too.
  static QuestionElements stringToTextAr(std::string_view text);

  // Styles are names of QMAlignment. What has no room on the line is left out.
  static stage::Ref<FteLineComponent> buildTextLine(const QuestionElements& elements,
                                                    int size = DEFAULT_FONT_SIZE, int unscaledWidth = 0,
                                                    int unscaledSpacing = 0,
                                                    const std::string& font = DEFAULT_FONT,
                                                    std::uint32_t colour = 0, bool hasCorrectAndWrong = false,
                                                    const Styles& styles = {});
  // The line spacing separates the words too.
  static stage::Ref<FteTextComponent> buildTextBlock(
      QuestionElements& elements, int fontSize = DEFAULT_FONT_SIZE,
      int unscaledWidth = DEFAULT_TEXT_BLOCK_WIDTH, int unscaledLineSpacing = 0,
      const std::string& font = DEFAULT_FONT, std::uint32_t colour = 0, bool hasCorrectAndWrong = false,
      const Styles& styles = {});
};

}  // namespace common
