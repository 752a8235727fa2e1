/*
 * Drops a treasure or hazard at its own speed, offers it for catching once it is low enough, and
 * destroys it below the ground.
 */
#include "minigames/treasurecrab/TreasureComponent.h"

namespace minigames {

namespace {

// In design units.
constexpr double CATCHING_HEIGHT = 510;
constexpr double GROUND = 768;

}  // namespace

void TreasureComponent::setupTreasureComponent(common::SpriteRipper* spriteRipper, std::string_view type,
                                               stage::Point place) {
  kind_ = &TreasureKind::of(type);
  appear(spriteRipper, TREASURE_COMPONENT_NAME, place, kind_->frame());
}

void TreasureComponent::move() {
  setY(y() + moveSpeed_ * scaleAmount());
  // The handler may destroy the piece here; the ground check below can then safely repeat that.
  if (y() > std::trunc(CATCHING_HEIGHT * scaleAmount())) sendEvent(CHECK_FOR_COLLISION);
  if (y() > std::trunc(GROUND * scaleAmount())) destroyMe();
}

}  // namespace minigames
