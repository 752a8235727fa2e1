/*
 * Shows a hint in two ways: as the prompt inside the field, and as a label above it that is there
 * only while the field is selected. setHint() sets the prompt first, because makeLabel() reads its
 * text from there.
 */
#include "common/questions/HintedInputText.h"

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/pictures/StretchedArt.h"
#include "common/widgets/text/ComprehensionFonts.h"
#include "common/widgets/text/FteWordComponent.h"

namespace common {

namespace {

// In design units.
constexpr int LABEL_HEIGHT = 32;
constexpr int LABEL_OVERLAP = 5;

// The hint is a part of the question, so it must be read.
constexpr std::uint32_t HINT_COLOUR = 0x767676;

}  // namespace

void HintedInputText::setHint(std::string_view hint, SpriteRipper* spriteRipper) {
  // Without a hint no label is made, which is why selected() checks for one.
  if (hint.empty()) return;
  setPromptStr(hint);
  setPromptTextColour(HINT_COLOUR);
  resetButDontSelect();
  makeLabel(spriteRipper);
}

void HintedInputText::makeLabel(SpriteRipper* spriteRipper) {
  const auto word = stage::make<FteWordComponent>(
      promptStr(),
      WordStyle{.font = ComprehensionFonts::QUESTIONS, .fontSize = double(fontSize()), .colour = 0xFFFFFF});
  // The label is as wide as the wider of field and word, turned back into design units: a word of
  // 240 over a field of 180 at scale 1.5 gives 160.
  const double width = std::max(this->width(), word->width()) / scaleAmount();
  const auto ground = stage::make<StaticSpriteComponent>();
  ground->setupStaticSpriteComponent(spriteRipper, StretchedArt::ripSprite(spriteRipper, "InputTextToolTip",
                                                                           std::ceil(width), LABEL_HEIGHT));
  label_ = stage::make<stage::Container>();
  label_->addChild(ground);
  label_->addChild(word);
  word->setX((ground->width() - word->width()) / 2);
  label_->setPlace((this->width() - ground->width()) / 2, (LABEL_OVERLAP - LABEL_HEIGHT) * scaleAmount());
  label_->setTakesInput(false);
  label_->setChildrenTakeInput(false);
}

bool HintedInputText::isFilled() const {
  // Text equal to the prompt counts only if the user entered it.
  return !text().empty() && (userInputted() || text() != promptStr());
}

void HintedInputText::limitToLetter() {
  isForLetter_ = true;
  setCharLimit(1);
}

void HintedInputText::selected() {
  FteInputTextWithPromptComponent::selected();
  if (label_) addChild(label_);
}

void HintedInputText::unselected() {
  FteInputTextWithPromptComponent::unselected();
  removeChild(label_);
}

}  // namespace common
