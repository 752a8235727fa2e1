#include "common/widgets/text/QMTextfieldComponent.h"

#include "stage/values/Text.h"

namespace common {

void QMTextfieldComponent::setupTextComponent(const std::string& text, const std::string& fontName,
                                              double unscaledFontSize, std::uint32_t fontColor,
                                              double unscaledWidth, int, double untranslatedX,
                                              double untranslatedY, bool nudgeIsRequired) {
  const double size = unscaledFontSize * scaleAmount();
  const stage::Point place = translatePoint(untranslatedX, untranslatedY, nudgeIsRequired);
  line_ = stage::make<stage::TextLine>(
      text, stage::TextFormat{
                .font = fontName, .size = size, .colour = fontColor, .use = stage::Fonts::Use::CLASSIC});
  line_->setPlace(place.x, place.y - line_->localBounds().y);
  addChild(line_);
  if (unscaledWidth == NO_WIDTH) return;
  fieldWidth_ = unscaledWidth * scaleAmount();
  const auto window = stage::make<stage::Container>();
  window->graphics().fillRectangle({0, 0, fieldWidth_, line_->height()}, 0);
  window->setPlace(place.x, place.y);
  addChild(window);
  line_->setMask(window);
}

void QMTextfieldComponent::setText(const std::string& text) { line_->setText(text); }

std::string QMTextfieldComponent::text() const {
  char colour[8];
  std::snprintf(colour, sizeof colour, "#%06X", line_->format().colour & 0xFFFFFF);
  std::string content = line_->text();
  for (const auto& [character, entity] : {std::pair{"&", "&amp;"}, {"<", "&lt;"}, {">", "&gt;"}})
    content = stage::text::replaced(content, character, entity);
  return "<p align=\"left\"><font face=\"" + line_->format().font + "\" size=\"" +
         stage::numberText(line_->format().size) + "\" color=\"" + colour + "\">" + content + "</font></p>";
}

}  // namespace common
