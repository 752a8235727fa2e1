#include "customspelling/view/editor/CSAddedWordCellComponent.h"

#include <cmath>

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "customspelling/view/parts/CSLabel.h"
#include "stage/input/Drag.h"

namespace customspelling {

using stage::Drag;

namespace {

constexpr double PALE = 0.55;
// In design units.
constexpr double FONT_SIZE = 20;
constexpr double WORD_X = 10;
constexpr stage::Point REFUSED_ICON_PLACE = {176, 9};
// A finger that taps doesn't stand quite still.
constexpr double LONGEST_SLIP = 20;

}  // namespace

void CSAddedWordCellComponent::setupCSAddedWordCellComponent(common::SpriteRipper* spriteRipper,
                                                             const std::string& word, Standing standing,
                                                             bool wordsCanBeDragged) {
  word_ = word;
  standing_ = Standing::LOOKED_UP;
  wordsCanBeDragged_ = wordsCanBeDragged;
  setupButtonComponent(spriteRipper, BUTTON);
  setTakesInput(wordsCanBeDragged);
  label_ = createText(word, WORD_X, 0, writing(FONT_SIZE));
  label_->setY((skinHeight() - label_->height()) / 2);
  setOpacity(PALE);
  if (standing == Standing::IN_LIST) enterList(word);
  if (standing == Standing::REFUSED) refuse();
  enableTween(RESET_DUR);
  addEventListener(Drag::MOVED, this, [this] { sendEvent(DRAG_MOVED); });
  addEventListener(Drag::ENDED, this, [this] { sendEvent(DRAG_RELEASED); });
}

void CSAddedWordCellComponent::enterList(const std::string& spelling) {
  standing_ = Standing::IN_LIST;
  setOpacity(1);
  setName(spelling);
  if (spelling != word_) label_->setText(spelling);
  word_ = spelling;
}

void CSAddedWordCellComponent::refuse() {
  standing_ = Standing::REFUSED;
  setOpacity(1);
  label_->setFontColor(common::ColourConsts::WARNING_RED);
  createStaticSprite(REFUSED_ICON, REFUSED_ICON_PLACE);
}

bool CSAddedWordCellComponent::isDragged() const { return Drag::instance().object() == this; }

void CSAddedWordCellComponent::updateHomePos(const stage::Point& home) {
  home_ = home;
  if (!isDragged()) setPosition(home_);
}

void CSAddedWordCellComponent::moveHome(const stage::Point& home) {
  home_ = home;
  if (!isDragged()) tweenHome();
}

bool CSAddedWordCellComponent::isNearHome() const {
  return std::hypot(x() - home_.x, y() - home_.y) < LONGEST_SLIP * scaleAmount();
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
