#include "spelling/games/sentencejumble/SSentenceJumbleTextComponent.h"

#include "common/tools/consts/ColourConsts.h"
#include "stage/input/PointerEvent.h"

namespace spelling {

using common::ColourConsts;
using stage::PointerEvent;

void SSentenceJumbleTextComponent::setupSentenceJumbleTextComponent(const std::string& text, int fontSize) {
  setName(text);
  text_ = createText(text, 0, 0, {.fontSize = fontSize});
  // It is tapped between its letters too.
  graphics().fillRectangle({0, 0, text_->width(), text_->height()}, 0, 0);
  setChildrenTakeInput(false);
}

void SSentenceJumbleTextComponent::correct() {
  text_->setFontColor(ColourConsts::CORRECT_ANSWER_BLUE);
  lockMe();
  disableMe();
}

void SSentenceJumbleTextComponent::wrong() { text_->setFontColor(ColourConsts::INCORRECT_COLOUR); }

void SSentenceJumbleTextComponent::enableMe() {
  QMComponent::enableMe();
  if (locked()) return;
  addEventListener(PointerEvent::PRESS, this, &SSentenceJumbleTextComponent::onTap);
  setHandCursor(true);
}

void SSentenceJumbleTextComponent::disableMe() {
  QMComponent::disableMe();
  removeEventListener(PointerEvent::PRESS, this, &SSentenceJumbleTextComponent::onTap);
  setHandCursor(false);
}

}  // namespace spelling
