#pragma once

#include "minigames/shell/PieceComponent.h"
#include "minigames/treasurecrab/TreasureKind.h"

namespace minigames {

// Something that falls, to be caught or avoided.
class TreasureComponent : public PieceComponent {
 public:
  static constexpr const char* TREASURE_COMPONENT_NAME = "treasureComponentName";
  // In every frame in which it is low enough to be caught.
  static constexpr const char* CHECK_FOR_COLLISION = "checkForCollision";
  // In design units a frame.
  static constexpr double BASE_MOVE_SPEED = 2;

  void setupTreasureComponent(common::SpriteRipper* spriteRipper, std::string_view type, stage::Point place);
  // The later in the game, the faster.
  void setSpeed(int secondsElapsed) { moveSpeed_ = BASE_MOVE_SPEED + secondsElapsed / 10.0; }

  const TreasureKind& kind() const { return *kind_; }

 protected:
  void move() override;

 private:
  const TreasureKind* kind_ = nullptr;
  double moveSpeed_ = BASE_MOVE_SPEED;
};

}  // namespace minigames
