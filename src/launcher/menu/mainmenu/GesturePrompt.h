#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace launcher {

// A hand that shows how to swipe: it appears, plays its frames, slides to the left and is gone.
class GesturePrompt : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* HAND_ANIMATION_NAME = "HandAnimationName";

  // At the point it begins each time.
  void setupGesturePrompt(common::SpriteRipper* spriteRipper, std::string_view sequenceName,
                          const stage::Point& point);

  void runHandAnimation();
  void stopHandAnimation();

  void enableMe() override;
  void disableMe() override;

 private:
  void startFrames();
  void handStateFunc();
  void move(std::string_view property, double value, double seconds, void (GesturePrompt::*next)());
  void fadeOut();

  stage::Point home_;
  stage::Ref<stage::Tween> step_;
};

}  // namespace launcher
