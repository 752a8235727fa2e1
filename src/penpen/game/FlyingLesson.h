#pragma once

#include "arcade/game/QMGameManager.h"

namespace penpen {

// The picture beside the penguin that shows how he flies. It stays until the player has held on for a moment.
// The game manager owns it.
class FlyingLesson {
 public:
  static constexpr const char* SPRITE_KEY = "Penpen.HoldToFlyKey";

  explicit FlyingLesson(arcade::QMGameManager& gameManager);

  // Once in every frame.
  void update(bool isHeld);
  void end();

 private:
  stage::Ref<arcade::QMGameLayer> layer_;
  int framesHeld_ = 0;
};

}  // namespace penpen
