#include "spelling/games/TappableSpriteComponent.h"

#include "stage/input/PointerEvent.h"

namespace spelling {

using stage::PointerEvent;

void TappableSpriteComponent::enableMe() {
  AnimatedSpriteComponent::enableMe();
  addEventListener(PointerEvent::PRESS, this, &TappableSpriteComponent::onPress);
  showHand();
}

void TappableSpriteComponent::disableMe() {
  AnimatedSpriteComponent::disableMe();
  removeEventListener(PointerEvent::PRESS, this, &TappableSpriteComponent::onPress);
  showHand();
}

void TappableSpriteComponent::lockMe() {
  AnimatedSpriteComponent::lockMe();
  showHand();
}

void TappableSpriteComponent::unlockMe() {
  AnimatedSpriteComponent::unlockMe();
  showHand();
}

void TappableSpriteComponent::onPress() {
  if (!locked()) onTap();
}

}  // namespace spelling
