#pragma once

#include "common/widgets/QMComponent.h"
#include "common/widgets/text/FontConsts.h"
#include "stage/text/TextLine.h"

namespace common {

// A single line in the classic text field, for texts that change often, such as scores.
class QMTextfieldComponent : public QMComponent {
 public:
  static constexpr double NO_WIDTH = -1;

  // To be called once. Sizes are in design units. What is longer than the width is cut off; the number of
  // characters would limit typed text only.
  void setupTextComponent(const std::string& text,
                          const std::string& fontName = FontConsts::DYNAMIC_MIKADO_BOLD,
                          double unscaledFontSize = 20, std::uint32_t fontColor = 0,
                          double unscaledWidth = NO_WIDTH, int maxCharacters = 20, double untranslatedX = 0,
                          double untranslatedY = 0, bool nudgeIsRequired = true);

  void setText(const std::string& text);
  // As HTML, with the markup of its format.
  std::string text() const;

  // That of the field, whatever the text.
  double width() const override { return fieldWidth_ == NO_WIDTH ? QMComponent::width() : fieldWidth_; }

 private:
  stage::Ref<stage::TextLine> line_;
  double fieldWidth_ = NO_WIDTH;
};

}  // namespace common
