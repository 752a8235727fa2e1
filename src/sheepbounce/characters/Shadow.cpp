#include "sheepbounce/characters/Shadow.h"

#include <algorithm>

#include "sheepbounce/assets/SheepBounceAssets.h"

namespace sheepbounce {

namespace {

constexpr double LEAST_RATIO = 0.2;

}  // namespace

Shadow::Shadow(const stage::Ref<arcade::QMGameEntity>& player, double groundY)
    : QMGameEntity(SheepBounceAssets::ASSET_SHEEPBOUNCE_SHEEP_SHADOW, "SHADOW" + player->id()),
      player_(player),
      groundY_(groundY) {}

void Shadow::update() {
  QMGameEntity::update();
  if (!player_) return;
  const double ratio = std::clamp((player_->y() - height()) / groundY_, LEAST_RATIO, 1.);
  setAlpha(ratio);
  setScale(ratio);
  setX(player_->x());
}

}  // namespace sheepbounce
