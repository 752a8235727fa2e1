#include "common/widgets/text/FteTextComponent.h"

#include "common/tools/QMLogger.h"
#include "common/tools/StringTool.h"
#include "common/tools/elements/LineBreakElement.h"
#include "common/tools/elements/WordElement.h"
#include "common/widgets/text/TextBuilder.h"
#include "stage/values/Text.h"

namespace common {

FteTextComponent::FteTextComponent(double unscaledSpacing, double unscaledMaxWidth, bool hasCorrectAndWrong,
                                   double maxLineCount)
    : VBox(unscaledSpacing, unscaledMaxWidth),
      hasCorrectAndWrong_(hasCorrectAndWrong),
      maxLineCount_(static_cast<int>(maxLineCount)) {}

void FteTextComponent::createTextFromString(const std::string& text, const TextSettings& settings) {
  text_ = text;
  QuestionElements textAr = TextBuilder::stringToTextAr(text);
  createTextFromTextAr(textAr, settings);
}

void FteTextComponent::createTextFromTextAr(QuestionElements& textAr, const TextSettings& settings) {
  takeSettings(settings);
  do isCut_ = !build(textAr);
  while (isCut_ && autoTruncate_ && shorten(textAr));
}

void FteTextComponent::setFontColor(std::uint32_t fontColor) {
  createTextFromString(text_, {.fontColor = fontColor});
}

void FteTextComponent::applyStyle(std::string_view style, bool isLastLine) {
  VBox::applyStyle(style, isLastLine);
  for (const auto& line : lines_) line->applyStyle(style, line->isLastLine);
}

void FteTextComponent::correctState() {
  for (const auto& line : lines_) line->correctState();
}

void FteTextComponent::incorrectState() {
  for (const auto& line : lines_) line->incorrectState();
}

void FteTextComponent::defaultState() {
  for (const auto& line : lines_) line->defaultState();
}

double FteTextComponent::contentWidthOfWidestLine() const {
  double widest = 0;
  for (const auto& line : lines_) widest = std::max(widest, line->contentWidth());
  return widest;
}

void FteTextComponent::takeSettings(const TextSettings& settings) {
  if (settings.maxWidth) setUnscaledMaxWidth(*settings.maxWidth);
  fontSize_ = settings.fontSize.value_or(fontSize_);
  fontColor_ = settings.fontColor.value_or(fontColor_);
  if (!settings.fontName.empty()) fontName_ = settings.fontName;
  if (!settings.alignment.empty()) alignment_ = settings.alignment;
}

bool FteTextComponent::build(const QuestionElements& textAr) {
  clearLines();
  openLine();
  for (const auto& element : textAr) {
    if (const auto* word = dynamic_cast<const WordElement*>(element.get())) {
      if (!addWord(*word)) return false;
    } else if (dynamic_cast<const LineBreakElement*>(element.get())) {
      openLine();
    } else {
      QMLogger::warning(
          "Tried to create a FteTextComponent with something other than a WordElement or LineBreakElement: " +
          (element ? element->toString() : "null"));
    }
  }
  lines_.back()->isLastLine = true;
  redraw();
  return true;
}

bool FteTextComponent::addWord(const WordElement& word) {
  // Line breaks may lead past the last line that is allowed.
  if (hasTooManyLines() || StringTool::isStringNullOrJustWhiteSpace(word.text())) return true;
  const WordStyle style{fontName_, fontSize_, fontColor_, word.bold(), word.italic(), word.audio()};
  if (lines_.back()->addWordToLine(word.text(), style)) return true;
  FteLineComponent& next = openLine();
  return !hasTooManyLines() && next.addWordToLine(word.text(), style);
}

FteLineComponent& FteTextComponent::openLine() {
  const auto line =
      stage::make<FteLineComponent>(unscaledSpacing(), unscaledMaxWidth(), 0, hasCorrectAndWrong_);
  if (!alignment_.empty()) line->applyStyle(alignment_);
  lines_.push_back(line);
  addComponent(line);
  return *line;
}

void FteTextComponent::clearLines() {
  for (const auto& line : std::exchange(lines_, {})) clearSingleComponent(line, true);
}

bool FteTextComponent::shorten(QuestionElements& textAr) {
  while (!textAr.empty() && !dynamic_cast<WordElement*>(textAr.back().get())) textAr.pop_back();
  if (textAr.empty()) return false;
  auto& last = static_cast<WordElement&>(*textAr.back());
  const std::size_t length = stage::text::length(last.text());
  if (length < 4)
    textAr.pop_back();
  else
    last.setText(stage::text::cut(last.text(), 0, length - 4) + "...");
  return !textAr.empty();
}

}  // namespace common
