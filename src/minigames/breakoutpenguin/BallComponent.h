#pragma once

#include "minigames/breakoutpenguin/PhysSpriteComponent.h"

namespace minigames {

// The ball. It rises and falls a little faster with every hit of the paddle, and never flies too flat.
class BallComponent : public PhysSpriteComponent {
 public:
  static constexpr const char* BALL_NAME = "BallName";
  // In design units a second.
  static constexpr double MIN_Y_VELOCITY = 300;
  static constexpr double MAX_X_VELOCITY = 250;
  static constexpr double VELOCITY_ADD = 8;
  // What is faster could fly through a wall.
  static constexpr double MAX_Y_VELOCITY = 2000;

  void setupBallBody(common::SpriteRipper* spriteRipper, stage::Space* space, stage::Point centre,
                     stage::Tag tag);
  // A moment later, to one side or the other.
  void startBall();
  // It has hit the paddle.
  void bounce();

  void moveLoop() override;

 protected:
  // Looks down while it falls, and up while it rises.
  void defaultStateFunc() override;

 private:
  void push(double down);

  int numBounces_ = 0;
};

}  // namespace minigames
