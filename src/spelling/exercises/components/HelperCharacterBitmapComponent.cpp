/*
 * Ties both the press listener and the hand cursor to the enabled state, so a press goes out as
 * HELPER_CLICKED while the character is enabled. disableMe() takes back what enableMe() adds.
 */
#include "spelling/exercises/components/HelperCharacterBitmapComponent.h"

#include "stage/input/PointerEvent.h"

namespace spelling {

using stage::PointerEvent;

void HelperCharacterBitmapComponent::enableMe() {
  AnimatedSpriteComponent::enableMe();
  addEventListener(PointerEvent::PRESS, this, &HelperCharacterBitmapComponent::onPress);
  setHandCursor(true);
}

void HelperCharacterBitmapComponent::disableMe() {
  AnimatedSpriteComponent::disableMe();
  removeEventListener(PointerEvent::PRESS, this, &HelperCharacterBitmapComponent::onPress);
  setHandCursor(false);
}

}  // namespace spelling
