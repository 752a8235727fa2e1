#pragma once

#include "arcade/game/QMGameEntity.h"

namespace arcade {

// Two pictures that take turns in a scrolling background.
struct ScrollingBackgroundPairObject {
  stage::Ref<QMGameEntity> bg1;
  stage::Ref<QMGameEntity> bg2;
};

}  // namespace arcade
