#include "common/widgets/buttons/RadioButtonComponent.h"

namespace common {

void RadioButtonComponent::setupComponent(SpriteRipper* spriteRipper, std::string_view seqNameBase,
                                          const std::optional<stage::Point>& point, std::string_view name) {
  setupButton(spriteRipper, seqNameBase, point, name);
  setupState(State::ROLL_OVER_SELECTED, BUTTON_ROLL_OVER_SELECTED);
}

void RadioButtonComponent::radioGroupSelectedCallback(bool selected) {
  selected_ = selected;
  gotoDefaultFrame();
}

void RadioButtonComponent::gotoDefaultFrame() { selected_ ? gotoMouseDownFrame() : defaultState(); }

void RadioButtonComponent::gotoRollOverFrame() {
  enterState(selected_ ? State::ROLL_OVER_SELECTED : State::ROLL_OVER);
}

void RadioButtonComponent::onBtnClick(stage::Event&) {
  if (locked()) return;
  radioGroupCallback_(*this);
  sendEvent(CLICK);
  playClickSound();
}

void RadioButtonComponent::onBtnMouseDown() {
  if (!selected_) SpriteButton::onBtnMouseDown();
}

void RadioButtonComponent::onBtnMouseUp() {
  if (!selected_) SpriteButton::onBtnMouseUp();
}

void RadioButtonComponent::enableMe() {
  SpriteButton::enableMe();
  setHandCursor(true);
}

void RadioButtonComponent::deactivateMe() {
  const bool hand = handCursor();
  SpriteButton::deactivateMe();
  setHandCursor(hand);
}

void RadioButtonComponent::activateMe() {
  SpriteButton::activateMe();
  listen();
}

}  // namespace common
