#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace minigames {

// Rests on its first picture, and goes through all of them once when it is told to.
class GestureComponent : public common::AnimatedSpriteComponent {
 public:
  // One that is under way goes on.
  void gesture() { isUnderWay_ = true; }

 protected:
  void defaultStateFunc() override {
    if (!isUnderWay_) return;
    if (!isOnLastFrame()) return updateCurAnimFrame(false);
    setCurAnimFrameToFirstFrame();
    isUnderWay_ = false;
  }

 private:
  bool isUnderWay_ = false;
};

}  // namespace minigames
