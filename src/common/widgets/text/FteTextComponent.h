#pragma once

#include "common/tools/elements/IQuestionElement.h"
#include "common/tools/events/ITextTarget.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/FteLineComponent.h"
#include "common/widgets/text/TextSettings.h"

namespace common {

class WordElement;

// A text of one or more lines, wrapped word by word at its maximum width. It may be built as often as its
// owner likes; each build replaces the one before it and keeps its settings.
class FteTextComponent : public VBox, public ITextTarget {
 public:
  // The spacing separates the lines, and the words of each line too. Without a maximum width each paragraph
  // wraps at the widest line above it. A line count of 0 is no limit.
  explicit FteTextComponent(double unscaledSpacing = 0, double unscaledMaxWidth = 0,
                            bool hasCorrectAndWrong = false, double maxLineCount = 0);

  void createTextFromString(const std::string& text, const TextSettings& settings = {});
  // Takes words and line breaks. With autoTruncate it may shorten the list and the words in it.
  void createTextFromTextAr(QuestionElements& textAr, const TextSettings& settings = {});

  // The last string that the text was built from; empty for a text that was only built from elements.
  std::string text() const override { return text_; }
  void setText(const std::string& text) override { createTextFromString(text); }
  void setFontColor(std::uint32_t fontColor);

  // Whether words of the last build found no room.
  bool isCut() const { return isCut_; }
  // Whether later builds shorten a text without room, from its end, until it fits with "..." behind it.
  void setAutoTruncate(bool autoTruncate) { autoTruncate_ = autoTruncate; }

  // For the lines in the box and for the words in each line.
  void applyStyle(std::string_view style, bool isLastLine = false) override;

  // The colours of right and wrong need `hasCorrectAndWrong`.
  void correctState();
  void incorrectState();
  void defaultState();

  // In pixels.
  double contentWidthOfWidestLine() const;

 private:
  void takeSettings(const TextSettings& settings);
  // False when the text was cut.
  bool build(const QuestionElements& textAr);
  bool addWord(const WordElement& word);
  FteLineComponent& openLine();
  void clearLines();
  bool hasTooManyLines() const { return maxLineCount_ && static_cast<int>(lines_.size()) > maxLineCount_; }
  // False when nothing is left.
  static bool shorten(QuestionElements& textAr);

  std::vector<stage::Ref<FteLineComponent>> lines_;
  std::string text_;
  double fontSize_ = TextConst::FONT_SIZE_DEFAULT;
  std::string fontName_ = FontConsts::CFF_ORVANT_SWISS_BOLD;
  std::uint32_t fontColor_ = 0;
  std::string alignment_;
  bool hasCorrectAndWrong_;
  int maxLineCount_;
  bool autoTruncate_ = false;
  bool isCut_ = false;
};

}  // namespace common
