/*
 * Plays one puff of smoke: explode() starts it at the first frame, and the state function steps on
 * until the last one, where visibility and animation go off together.
 */
#include "common/widgets/avatar/AvatarSmokeComponent.h"

namespace common {

void AvatarSmokeComponent::setupSmokeComponent(SpriteRipper* spriteRipper) {
  setupAnimatedSpriteComponent(spriteRipper, SMOKE);
  setTakesInput(false);
  showMe(false);
}

void AvatarSmokeComponent::explode() {
  showMe(true);
  setCurAnimFrameToFirstFrame();
  updateCurAnimFrame(false);
}

void AvatarSmokeComponent::defaultStateFunc() { isOnLastFrame() ? showMe(false) : updateCurAnimFrame(false); }

void AvatarSmokeComponent::showMe(bool shown) {
  isAnimated = shown;
  setVisible(shown);
}

}  // namespace common
