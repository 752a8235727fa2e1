#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace minigames {

// Three counts and a go, one a second, each fading away. It stands still while it is disabled.
class GameCountdownComp : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* COUNTDOWN_NAME = "StartCountDownTimerName";

  void setupGameCountdownComp(common::SpriteRipper* spriteRipper, const stage::Callback<>& onGo);
  void countDown() { count(0); }

  void enableMe() override;
  void disableMe() override;
  void clearComponentData() override;

 protected:
  void defaultStateFunc() override {}

 private:
  void count(int frame);
  void onStep();
  void sound();

  stage::Callback<> onGo_;
  stage::Ref<stage::Tween> second_;
  double elapsed_ = 0;
  bool hasSounded_ = false;
};

}  // namespace minigames
