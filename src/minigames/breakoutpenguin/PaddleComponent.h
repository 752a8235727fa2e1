#pragma once

#include "minigames/breakoutpenguin/PhysSpriteComponent.h"

namespace minigames {

// The board on which the ball bounces.
class PaddleComponent : public PhysSpriteComponent {
 public:
  static constexpr const char* PADDLE_NAME = "PaddleName";
  // Design units a second for a steering of 1.
  static constexpr double SPEED_MULTIPLIER = 500;

  void createPaddleBody(common::SpriteRipper* spriteRipper, stage::Space* space, stage::Point origin,
                        stage::Tag tag);
  // Steers to the left, and to the right when it is negative.
  void applyForce(double steering);
  // Shows that the ball has hit it.
  void bounce() { bounceMe_ = true; }

 protected:
  void defaultStateFunc() override;

 private:
  bool bounceMe_ = false;
};

}  // namespace minigames
