/*
 * Makes one stage layer for each TKLayer value, with the share of the camera's way that it
 * follows, and rips pictures and puts them on those layers.
 */
#include "turtleknock/game/TurtleKnockLayers.h"

#include "stage/library/Library.h"

namespace turtleknock {

namespace {

// How much of the camera's way each layer follows.
constexpr double X_RATIOS[] = {0, 0.08, 0.6, 0, 0, 1.1, 1, 1, 1, 0, 0.6};
// The ratios are matched to the layers by position alone, so a new TKLayer value needs its ratio
// at the same place.
static_assert(std::size(X_RATIOS) == static_cast<std::size_t>(TKLayer::COUNT));

}  // namespace

TurtleKnockLayers::TurtleKnockLayers(arcade::QMGameManager& game) {
  for (std::size_t i = 0; i < layers_.size(); ++i) game.obtainLayer(layers_[i], X_RATIOS[i]);
}

void TurtleKnockLayers::rip(const TKSprite& sprite, const char* ripperKey, double scale) {
  arcade::QMGameManager::gameRipper()->rip(stage::Library::instance().find(sprite.assetClass), sprite.key,
                                           ripperKey, scale, scale);
}

void TurtleKnockLayers::showOfWorld(TKLayer layer, const TKSprite& sprite, double y) const {
  rip(sprite, WORLD_SPECIFIC_RIPPER_KEY);
  arcade::QMGameManager::addToLayer((*this)[layer], sprite.key, 0, y);
}

}  // namespace turtleknock
