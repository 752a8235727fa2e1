#include "spelling/games/sentencejumble/SSentenceJumbleTextComponent.h"

#include "common/tools/consts/ColourConsts.h"
#include "spelling/games/MarkPictures.h"
#include "stage/input/PointerEvent.h"

namespace spelling {

using common::ColourConsts;
using stage::PointerEvent;

namespace {

// Of the text's height
constexpr double CROSS_HEIGHT = 0.4;

}  // namespace

void SSentenceJumbleTextComponent::setupSentenceJumbleTextComponent(const std::string& text, int fontSize) {
  setName(text);
  text_ = createText(text, 0, 0, {.fontSize = fontSize});
  // It is tapped between its letters too.
  graphics().fillRectangle({0, 0, text_->width(), text_->height()}, 0, 0);
  setChildrenTakeInput(false);
}

void SSentenceJumbleTextComponent::correct() {
  text_->setFontColor(ColourConsts::CORRECT_ANSWER_BLUE);
  if (cross_) cross_->setVisible(false);
  lockMe();
  disableMe();
}

void SSentenceJumbleTextComponent::wrong(common::SpriteRipper* spriteRipper) {
  text_->setFontColor(ColourConsts::INCORRECT_COLOUR);
  if (cross_) return;
  // At its end, for not every child can tell red from black.
  cross_ = stage::make<common::StaticSpriteComponent>();
  cross_->setupStaticSpriteComponent(spriteRipper, MarkPictures::CROSS);
  cross_->setName(MarkPictures::CROSS);
  cross_->setScale(CROSS_HEIGHT * text_->height() / cross_->height());
  cross_->setPlace(text_->width() - cross_->width() / 3, 0);
  addChild(cross_);
}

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
