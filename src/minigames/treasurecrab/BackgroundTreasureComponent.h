#pragma once

#include "minigames/shell/PieceComponent.h"

namespace minigames {

// Small treasure that a penguin in the background throws upwards.
class BackgroundTreasureComponent : public PieceComponent {
 public:
  static constexpr const char* BACKGROUND_TREASURE_COMPONENT_NAME = "backgroundTreasureComponentName";
  // In design units a frame.
  static constexpr double MOVE_SPEED = 8;

  // Nobody throws what does damage: then it looks as it did before.
  void setupBackgroundTreasureComponent(common::SpriteRipper* spriteRipper, std::string_view type,
                                        stage::Point place);

 protected:
  void move() override;
};

}  // namespace minigames
