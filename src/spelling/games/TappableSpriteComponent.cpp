#include "spelling/games/TappableSpriteComponent.h"

#include "stage/input/PointerEvent.h"

namespace spelling {

using stage::PointerEvent;
using stage::TouchEvent;

void TappableSpriteComponent::enableMe() {
  AnimatedSpriteComponent::enableMe();
  addEventListener(PointerEvent::PRESS, this, &TappableSpriteComponent::onPress);
  addEventListener(TouchEvent::BEGIN, this, &TappableSpriteComponent::onFinger);
  showHand();
}

void TappableSpriteComponent::disableMe() {
  AnimatedSpriteComponent::disableMe();
  removeEventListener(PointerEvent::PRESS, this, &TappableSpriteComponent::onPress);
  removeEventListener(TouchEvent::BEGIN, this, &TappableSpriteComponent::onFinger);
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

void TappableSpriteComponent::onFinger(const TouchEvent& event) {
  if (!event.pointerFollows()) onPress();
}

}  // namespace spelling
