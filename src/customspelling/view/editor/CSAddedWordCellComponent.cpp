#include "customspelling/view/editor/CSAddedWordCellComponent.h"

#include "customspelling/view/parts/CSLabel.h"
#include "stage/input/Drag.h"

namespace customspelling {

using stage::Drag;

namespace {

constexpr double FONT_SIZE = 20;
constexpr double WORD_X = 10;

}  // namespace

void CSAddedWordCellComponent::setupCSAddedWordCellComponent(common::SpriteRipper* spriteRipper,
                                                             const std::string& word,
                                                             bool wordsCanBeDragged) {
  word_ = word;
  wordsCanBeDragged_ = wordsCanBeDragged;
  setupButtonComponent(spriteRipper, BUTTON, {}, word);
  setTakesInput(wordsCanBeDragged);
  const auto label = createText(word, WORD_X, 0, writing(FONT_SIZE));
  label->setY((skinHeight() - label->height()) / 2);
  enableTween(RESET_DUR);
  addEventListener(Drag::MOVED, this, [this] { sendEvent(DRAG_MOVED); });
  addEventListener(Drag::ENDED, this, [this] { sendEvent(DRAG_RELEASED); });
}

bool CSAddedWordCellComponent::isDragged() const { return Drag::instance().object() == this; }

void CSAddedWordCellComponent::updateHomePos(const stage::Point& home) {
  home_ = home;
  if (!isDragged()) setPosition(home_);
}

void CSAddedWordCellComponent::onBtnMouseDown() {
  ButtonComponent::onBtnMouseDown();
  if (locked() || !wordsCanBeDragged_ || isDragged()) return;
  tween()->stop();
  Drag::instance().start(this);
  sendEvent(DRAG_STARTED);
}

void CSAddedWordCellComponent::disableMe() {
  ButtonComponent::disableMe();
  if (!isDragged()) return;
  Drag::instance().stop();
  setPosition(home_);
  sendEvent(DRAG_RELEASED);
}

}  // namespace customspelling
