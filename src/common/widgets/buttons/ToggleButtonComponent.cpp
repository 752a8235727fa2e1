#include "common/widgets/buttons/ToggleButtonComponent.h"

#include "common/widgets/SecondTap.h"
#include "stage/input/PointerEvent.h"

namespace common {

ToggleButtonComponent::ToggleButtonComponent(SpriteRipper* spriteRipper, std::string_view sequenceName) {
  setupAnimatedSpriteComponent(spriteRipper, sequenceName);
  setHandCursor(true);
}

void ToggleButtonComponent::enableMe() {
  addEventListener(stage::PointerEvent::CLICK, this, &ToggleButtonComponent::onClick);
}

void ToggleButtonComponent::disableMe() {
  removeEventListener(stage::PointerEvent::CLICK, this, &ToggleButtonComponent::onClick);
}

void ToggleButtonComponent::onClick() {
  SecondTap::ignoreOn(*this);
  toggle(isOnFirstFrame());
}

void ToggleButtonComponent::toggle(bool on) {
  overrideCurAnimFrame(on ? 1 : 0);
  sendEvent(on ? TOGGLE_ON : TOGGLE_OFF);
}

}  // namespace common
