#include "comprehension/exercise/CompreMarkButton.h"

namespace comprehension {

using common::ButtonComponent;

void CompreMarkButton::setupComponent(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  buttons_ = {makeButton("CompreMarkBtn", MARK_BUTTON_CLICK),
              makeButton("CompreCorrectBtn", CORRECT_BUTTON_CLICK),
              makeButton("CompreSeeMyAnswerBtn", RESPONSE_BUTTON_CLICK)};
  setState(State::NONE);
}

stage::Ref<ButtonComponent> CompreMarkButton::makeButton(const char* libraryClass, const char* clickEvent) {
  const auto button = createButton(libraryClass, art(libraryClass));
  button->addEventListener(ButtonComponent::CLICK, this, [this, clickEvent] { sendEvent(clickEvent); });
  return button;
}

void CompreMarkButton::setState(State state) {
  state_ = state;
  for (std::size_t i = 0; i < buttons_.size(); ++i)
    buttons_[i]->setVisible(i + 1 == static_cast<std::size_t>(state));
}

}  // namespace comprehension
