#include "common/widgets/buttons/RadioGroupItemComponent.h"

#include "common/records/questions/CompreModuleVO.h"
#include "common/widgets/TouchArea.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/FteWordComponent.h"
#include "common/widgets/text/InlineTextBuilder.h"
#include "common/widgets/text/LetterLevel.h"
#include "stage/library/Library.h"

namespace common {

namespace {

// In design units.
constexpr int SPACING = 5;
constexpr double REACH_ABOVE_AND_BELOW = 10;
// In a row the next choices stand beside it.
constexpr double REACH_IN_ROW_X = 10;
constexpr double REACH_IN_ROW_Y = 20;
constexpr const char* RADIO_BUTTON = "RadioButton1";

}  // namespace

RadioGroupItemComponent::RadioGroupItemComponent() : HBox(SPACING) {
  applyStyle(QMAlignment::ALIGN_CENTRE_VERTICAL);
  // Before the button hears of it: a choice in a popup closes that.
  addEventListener(stage::PointerEvent::CLICK, this, &RadioGroupItemComponent::speak, true);
}

void RadioGroupItemComponent::setup(SpriteRipper* spriteRipper, const ArrayElementValue& value,
                                    double unscaledMaxWidth) {
  id_ = value.id;
  spriteRipper->ripButton(stage::Library::instance().find(RADIO_BUTTON), RADIO_BUTTON, 1, 1, false);
  radioButton_->setupComponent(spriteRipper, RADIO_BUTTON);
  radioButton_->setupAnswerStates();
  radioButton_->selectionIndex = id_;
  addComponent(radioButton_);
  if (value.words().empty()) return;

  const double textWidth = unscaledMaxWidth - radioButton_->width() / scaleAmount() - SPACING;
  const auto text = stage::make<VBox>();
  InlineTextBuilder builder(textWidth, spriteRipper);
  for (const auto& paragraph : builder.buildInlineText(value.words()))
    for (const auto& line : paragraph) {
      // As wide as its words, for the next choice may follow in the same row.
      line->overrideWidth(0);
      text->addComponent(line);
    }
  // The button below it takes the taps.
  text->setTakesInput(false);
  text->setChildrenTakeInput(false);
  addComponent(text);
  LetterLevel::raise(*radioButton_, CompreModuleVO::getInstance().questionFontSize());
}

void RadioGroupItemComponent::reachTo(double unscaledWidth) {
  const bool isInRow = unscaledWidth == 0;
  const double beside = isInRow ? REACH_IN_ROW_X * scaleAmount() : 0;
  const double above = (isInRow ? REACH_IN_ROW_Y : REACH_ABOVE_AND_BELOW) * scaleAmount();
  radioButton_->graphics().clear();
  TouchArea::widen(
      *radioButton_,
      {-radioButton_->x(), -radioButton_->y(), std::max(width(), unscaledWidth * scaleAmount()), height()},
      beside, above);
}

void RadioGroupItemComponent::speak(stage::PointerEvent& event) {
  if (event.target() != radioButton_.get()) return;
  if (auto* word = FteWordComponent::nearest(*this, event.stagePoint(), 0)) word->dispatchEvent(event);
}

void RadioGroupItemComponent::defaultState() {
  radioButton_->defaultState();
  // At once, for a marked choice is animated no more.
  radioButton_->overrideCurAnimFrame(0);
}

}  // namespace common
