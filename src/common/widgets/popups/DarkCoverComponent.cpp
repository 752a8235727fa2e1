#include "common/widgets/popups/DarkCoverComponent.h"

#include "stage/input/PointerEvent.h"
#include "stage/input/TouchEvent.h"

namespace common {

void DarkCoverComponent::setupDarkCoverComponent(SpriteRipper* spriteRipper, std::string_view frameName,
                                                 double x, double y, bool nudgeIsRequired) {
  setupStaticSpriteComponent(spriteRipper, frameName, translatePoint(x, y, nudgeIsRequired));
  setTakesInput(true);
}

void DarkCoverComponent::showMe() {
  setVisible(true);
  enableMe();
}

void DarkCoverComponent::hideMe() {
  setVisible(false);
  disableMe();
}

void DarkCoverComponent::enableMe() {
  StaticSpriteComponent::enableMe();
  addEventListener(playingOnComputer() ? stage::PointerEvent::CLICK : stage::TouchEvent::TAP, this,
                   &DarkCoverComponent::onTap);
}

void DarkCoverComponent::disableMe() {
  StaticSpriteComponent::disableMe();
  removeEventListener(playingOnComputer() ? stage::PointerEvent::CLICK : stage::TouchEvent::TAP, this,
                      &DarkCoverComponent::onTap);
}

}  // namespace common
