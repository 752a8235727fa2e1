#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace minigames {

// Carries the paddle, and walks while it moves.
class PenguinComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* PENGUIN_NAME = "PenguinName";

  void moveMe() { moving_ = true; }
  void stopMe() { moving_ = false; }

 protected:
  void defaultStateFunc() override {
    if (moving_) updateCurAnimFrame();
  }

 private:
  bool moving_ = false;
};

}  // namespace minigames
