#include "common/frame/keyboard/ShiftKeyComponent.h"

#include "common/frame/keyboard/KeyIcon.h"

namespace common {

void ShiftKeyComponent::setupShiftKeyComponent(SpriteRipper* spriteRipper, double unscaledX,
                                               double unscaledY) {
  setPosition(rescalePoint(unscaledX, unscaledY));
  const std::tuple<ButtonComponent*, const char*, const char*> looks[] = {
      {dark_, DARK_BTN, IDLE_ICON}, {light_, LIGHT_BTN, DOUBLE_TAP_ICON}};
  for (const auto& [button, art, icon] : looks) {
    button->setupButtonComponent(spriteRipper, art);
    addComponent(button);
    addKeyIcon(*button, icon);
  }
  goToIdleState();
}

void ShiftKeyComponent::show(bool isOn) {
  dark_->setVisible(!isOn);
  light_->setVisible(isOn);
}

void ShiftKeyComponent::onButtonClick(stage::Event& event) {
  event.stopPropagation();
  const bool isOn = !light_->visible();
  sendEvent(isOn ? ENTER_SINGLE_TAP_STATE : ENTER_IDLE_STATE);
  show(isOn);
}

void ShiftKeyComponent::enableMe() {
  QMComponent::enableMe();
  addEventListener(ButtonComponent::CLICK, this, &ShiftKeyComponent::onButtonClick);
}

void ShiftKeyComponent::disableMe() {
  QMComponent::disableMe();
  removeEventListener(ButtonComponent::CLICK, this, &ShiftKeyComponent::onButtonClick);
}

}  // namespace common
