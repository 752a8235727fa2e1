/*
 * Shows a piece at a place and hides it again by a flag, so that one object can serve many times.
 */
#include "minigames/shell/PieceComponent.h"

namespace minigames {

void PieceComponent::appear(common::SpriteRipper* spriteRipper, std::string_view sequenceName,
                            stage::Point place, int frame) {
  // A reused piece keeps its first sprite and ignores both arguments.
  if (!this->spriteRipper()) setupAnimatedSpriteComponent(spriteRipper, sequenceName);
  setPosition(place);
  overrideCurAnimFrame(frame);
  setVisible(true);
  destroyed_ = false;
  enableMe();
}

void PieceComponent::destroyMe() {
  destroyed_ = true;
  setVisible(false);
}

}  // namespace minigames
