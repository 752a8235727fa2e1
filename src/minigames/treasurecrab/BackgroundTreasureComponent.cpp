/*
 * Launches a small treasure at a given place and moves it upwards until it has left the screen,
 * when it is destroyed and can be thrown again.
 */
#include "minigames/treasurecrab/BackgroundTreasureComponent.h"

#include "minigames/treasurecrab/TreasureKind.h"

namespace minigames {

namespace {

// In design units.
constexpr double ABOVE_THE_SCREEN = -50;

}  // namespace

void BackgroundTreasureComponent::setupBackgroundTreasureComponent(common::SpriteRipper* spriteRipper,
                                                                   std::string_view type,
                                                                   stage::Point place) {
  const TreasureKind& kind = TreasureKind::of(type);
  appear(spriteRipper, BACKGROUND_TREASURE_COMPONENT_NAME, place,
         kind.damage ? getCurAnimFrame() : kind.frame());
}

void BackgroundTreasureComponent::move() {
  setY(y() - MOVE_SPEED * scaleAmount());
  // At a scale of 2 it rises 16 a frame and is destroyed above y = -100.
  if (y() < ABOVE_THE_SCREEN * scaleAmount()) destroyMe();
}

}  // namespace minigames
