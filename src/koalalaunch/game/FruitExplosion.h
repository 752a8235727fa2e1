#pragma once

#include "arcade/game/QMGameEntity.h"
#include "koalalaunch/game/KoalaLaunchSpriteConsts.h"

namespace koalalaunch {

// The blast of a red fruit, shown once.
class FruitExplosion : public arcade::QMGameEntity {
 public:
  FruitExplosion() : QMGameEntity(KoalaLaunchSpriteConsts::EXPLOSION) {
    setPlayBackMode(PlayBackMode::FORWARD);
  }

 protected:
  void playComplete() override { markForDeletion(); }
};

}  // namespace koalalaunch
