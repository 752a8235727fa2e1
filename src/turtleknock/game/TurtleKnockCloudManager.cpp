/*
 * Keeps a fixed number of clouds drifting to the left. The constructor rips the pictures, makes
 * one pool for each and spreads the first clouds over the starting range. After that, update moves
 * them, gives back those past the exit and brings in as many new ones.
 */
#include "turtleknock/game/TurtleKnockCloudManager.h"

#include "common/tools/MathTools.h"
#include "turtleknock/rules/TurtleKnockGameRules.h"

namespace turtleknock {

using common::MathTools;
using Rules = TurtleKnockGameRules;

namespace {

constexpr double PARKED_X = -1000;

}  // namespace

TurtleKnockCloudManager::TurtleKnockCloudManager(TurtleKnockLayers& layers,
                                                 const std::vector<TKSprite>& clouds)
    : layers_(layers), sprites_(clouds) {
  for (const TKSprite& sprite : sprites_) {
    TurtleKnockLayers::rip(sprite, TurtleKnockLayers::WORLD_SPECIFIC_RIPPER_KEY);
    const auto make = [key = sprite.key] { return stage::make<TKCloudEntity>(key); };
    // Pictures are drawn at random with repeats, so each pool is sized for the case that all
    // clouds share one.
    pools_.try_emplace(sprite.key, make, &TKCloudEntity::markForDeletion, Rules::CLOUD_COUNT);
  }
  for (int i = 0; i < Rules::CLOUD_COUNT; ++i)
    createSingleCloud(Rules::INITIAL_CLOUDS_MIN_X, Rules::INITIAL_CLOUDS_MAX_X);
}

void TurtleKnockCloudManager::createSingleCloud(double minX, double maxX) {
  const auto cloud = pools_.at(sprites_[MathTools::randomIndex(sprites_.size())].key).borrow();
  if (!cloud->isOnStage()) layers_[TKLayer::CLOUDS].addChild(cloud);
  const double x = MathTools::randomNumber(minX, maxX);
  cloud->setPlace(x, MathTools::randomNumber(Rules::CLOUDS_MIN_Y, Rules::CLOUDS_MAX_Y));
  cloud->xVelocity = MathTools::randomNumber(Rules::CLOUDS_MIN_X_VELOC, Rules::CLOUDS_MAX_X_VELOC) / 10;
  clouds_.push_back(cloud);
}

void TurtleKnockCloudManager::update() {
  const auto leaves = [this](const stage::Ref<TKCloudEntity>& cloud) {
    cloud->setX(cloud->x() - cloud->xVelocity);
    if (cloud->x() >= Rules::CLOUDS_STAGE_EXIT_X) return false;
    cloud->setX(PARKED_X);
    pools_.at(cloud->spriteKey()).giveBack(cloud);
    return true;
  };
  // The new ones come after the erasing, as createSingleCloud appends to clouds_, which must not
  // grow while erase_if walks over it.
  for (auto left = std::erase_if(clouds_, leaves); left > 0; --left)
    createSingleCloud(Rules::RECYCLED_CLOUDS_MIN_X, Rules::RECYCLED_CLOUDS_MAX_X);
}

}  // namespace turtleknock
