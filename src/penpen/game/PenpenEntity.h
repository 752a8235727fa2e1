#pragma once

#include "arcade/game/QMPhysicsEntity.h"

namespace penpen {

// The penguin with his jetpack, as he is seen and as he touches things.
class PenpenEntity : public arcade::QMPhysicsEntity {
 public:
  static constexpr const char* SPRITE_KEY = "penpenSpriteKey";

  explicit PenpenEntity(stage::Tag penpenCollisionType);

  void flameOn();
  void flameOff() { wakeUpPenpen(); }
  void wakeUpPenpen();
  void knockOutPenpen();
};

}  // namespace penpen
