#pragma once

#include "arcade/game/QMGameEntity.h"

namespace sheepbounce {

// A character's shadow on the ground: the higher the character, the smaller and fainter.
class Shadow : public arcade::QMGameEntity {
 public:
  Shadow(const stage::Ref<arcade::QMGameEntity>& player, double groundY);

  void addedToStage() override { setY(groundY_); }
  void update() override;

 private:
  stage::Weak<arcade::QMGameEntity> player_;
  double groundY_;
};

}  // namespace sheepbounce
