/*
 * Puts a word on a picture and reports taps on it as WORD_SELECTED while the carrier is enabled.
 * The word is kept as the component's name, which word() reads back. Once right() has locked the
 * carrier, enableMe() gives it neither listener nor hand again.
 */
#include "spelling/exercises/components/WordCarrierComponent.h"

#include "common/layout/alignment/QMAlignment.h"
#include "stage/input/PointerEvent.h"

namespace spelling {

using stage::PointerEvent;

namespace {

// Of the picture's height
constexpr double LABEL_RAISE = 0.3;

}  // namespace

void WordCarrierComponent::setWord(const std::string& word, int fontSize, double unscaledMaxWidth) {
  setName(word);
  label_ = stage::make<common::FteTextComponent>();
  label_->createTextFromString(word, {.fontSize = fontSize,
                                      .maxWidth = unscaledMaxWidth,
                                      .alignment = common::QMAlignment::ALIGN_CENTRE_HORIZONTAL});
  // Centred, then raised by 0.3 of the picture's height: a label 40 high on a picture 200 high
  // stands at 80 - 60 = 20. The picture must be set up before, as its size is read here.
  label_->setPlace((skinWidth() - label_->width()) / 2,
                   (skinHeight() - label_->height()) / 2 - skinHeight() * LABEL_RAISE);
  addComponent(label_);
  setChildrenTakeInput(false);
}

void WordCarrierComponent::right() {
  lockMe();
  setHandCursor(false);
}

void WordCarrierComponent::enableMe() {
  AnimatedSpriteComponent::enableMe();
  if (locked()) return;
  addEventListener(PointerEvent::PRESS, this, &WordCarrierComponent::onTap);
  setHandCursor(true);
}

void WordCarrierComponent::disableMe() {
  AnimatedSpriteComponent::disableMe();
  removeEventListener(PointerEvent::PRESS, this, &WordCarrierComponent::onTap);
  setHandCursor(false);
}

}  // namespace spelling
