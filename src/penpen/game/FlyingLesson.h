#pragma once

#include "arcade/game/QMGameManager.h"

namespace penpen {

// The picture that shows how the penguin flies. It stands beside him while he waits for a press, until the
// player has once held on for a moment. The game manager owns it.
class FlyingLesson {
 public:
  static constexpr const char* SPRITE_KEY = "Penpen.HoldToFlyKey";

  explicit FlyingLesson(arcade::QMGameManager& gameManager);

  // Unless the player has learnt it.
  void show();
  void hide();
  // Once in every frame.
  void update(bool isHeld);

 private:
  bool isLearnt() const;

  stage::Ref<arcade::QMGameLayer> layer_;
  int framesHeld_ = 0;
};

}  // namespace penpen
