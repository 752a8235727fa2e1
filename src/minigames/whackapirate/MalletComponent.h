#pragma once

#include "minigames/shell/PieceComponent.h"

namespace minigames {

// The player's mallet, which swings once where the player has pressed. It is destroyed until the next press.
class MalletComponent : public PieceComponent {
 public:
  static constexpr const char* MALLET_COMPONENT_NAME = "MalletComponentName";

  void hitPoint(common::SpriteRipper* spriteRipper, stage::Point place) {
    appear(spriteRipper, MALLET_COMPONENT_NAME, place, 0);
  }

 protected:
  void defaultStateFunc() override { isOnLastFrame() ? destroyMe() : updateCurAnimFrame(false); }
};

}  // namespace minigames
