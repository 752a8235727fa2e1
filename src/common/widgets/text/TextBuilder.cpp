#include "common/widgets/text/TextBuilder.h"

#include "common/tools/elements/LineBreakElement.h"
#include "common/tools/elements/WordElement.h"
#include "stage/values/Text.h"

namespace common {

QuestionElements TextBuilder::stringToTextAr(std::string_view text) {
  QuestionElements elements;
  for (const std::string& line : stage::text::split(text, "\n")) {
    for (const std::string& word : stage::text::split(line, " "))
      elements.push_back(stage::make<WordElement>(word));
    elements.push_back(stage::make<LineBreakElement>());
  }
  return elements;
}

stage::Ref<FteLineComponent> TextBuilder::buildTextLine(const QuestionElements& elements, int size,
                                                        int unscaledWidth, int unscaledSpacing,
                                                        const std::string& font, std::uint32_t colour,
                                                        bool hasCorrectAndWrong, const Styles& styles) {
  const auto line = stage::make<FteLineComponent>(unscaledSpacing, unscaledWidth, 0, hasCorrectAndWrong);
  line->createLine(elements, {.font = font, .fontSize = double(size), .colour = colour});
  for (const std::string_view style : styles) line->applyStyle(style);
  return line;
}

stage::Ref<FteTextComponent> TextBuilder::buildTextBlock(QuestionElements& elements, int fontSize,
                                                         int unscaledWidth, int unscaledLineSpacing,
                                                         const std::string& font, std::uint32_t colour,
                                                         bool hasCorrectAndWrong, const Styles& styles) {
  const auto block = stage::make<FteTextComponent>(unscaledLineSpacing, unscaledWidth, hasCorrectAndWrong);
  block->createTextFromTextAr(elements,
                              {.fontSize = double(fontSize), .fontName = font, .fontColor = colour});
  for (const std::string_view style : styles) block->applyStyle(style);
  return block;
}

}  // namespace common
