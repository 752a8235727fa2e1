/*
 * Plays short one-shot pictures from pools, one pool for each sprite key. A call of play borrows
 * an entity, places it on the POBS layer and lists it in playing_; update, run once a step, parks
 * the finished ones and gives them back. The two subclasses only choose the keys.
 */
#include "turtleknock/game/TKAnimations.h"

#include "turtleknock/rules/TKSpriteConsts.h"

namespace turtleknock {

using K = TKSpriteConsts;

namespace {

constexpr int MADE_AT_ONCE = 10;
constexpr double PARKED_X = -1000;

// The value is looked up as an exact double: 150 finds its picture, 200 finds none.
const std::map<double, const char*> POINTS = {{100, K::POINTS_100},
                                              {150, K::POINTS_150},
                                              {300, K::POINTS_300},
                                              {600, K::POINTS_600},
                                              {1000, K::POINTS_1000}};

std::vector<std::string> pointsKeys() {
  std::vector<std::string> keys;
  for (const auto& [points, key] : POINTS) keys.push_back(key);
  return keys;
}

}  // namespace

TKAnimations::TKAnimations(TurtleKnockLayers& layers, const std::vector<std::string>& spriteKeys)
    : layers_(layers) {
  for (const std::string& key : spriteKeys) {
    const auto make = [key] {
      const auto entity = stage::make<Entity>(key);
      entity->setPlayBackMode(Entity::PlayBackMode::FORWARD);
      return entity;
    };
    pools_.try_emplace(key, make, &Entity::markForDeletion, MADE_AT_ONCE);
  }
}

void TKAnimations::play(const std::string& spriteKey, stage::Point place) {
  // The lookup throws for a key that the constructor wasn't given.
  const auto entity = pools_.at(spriteKey).borrow();
  // An entity from an earlier use is still on the stage, since update only moves it out of sight.
  if (!entity->isOnStage()) layers_[TKLayer::POBS].addChild(entity);
  entity->setPlace(place.x, place.y);
  entity->play();
  playing_.push_back(entity);
}

void TKAnimations::update() {
  std::erase_if(playing_, [this](const stage::Ref<Entity>& entity) {
    if (!entity->hasFinishedPlaying()) return false;
    entity->setX(PARKED_X);
    // Giving back and erasing go together, so nothing stays in playing_ once the pool may lend it
    // again.
    pools_.at(entity->spriteKey()).giveBack(entity);
    return true;
  });
}

TurtleKnockExplosionManager::TurtleKnockExplosionManager(TurtleKnockLayers& layers)
    : TKAnimations(layers, {K::BOMB_EXPLOSION, K::GLASS_EXPLOSION, K::WOOD_EXPLOSION}) {}

TurtleKnockPointsManager::TurtleKnockPointsManager(TurtleKnockLayers& layers)
    : TKAnimations(layers, pointsKeys()) {}

void TurtleKnockPointsManager::addAnimation(double points, stage::Point place) {
  const auto picture = POINTS.find(points);
  if (picture != POINTS.end()) return play(picture->second, place);
  common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND), stage::Record{{"sw", points}});
}

}  // namespace turtleknock
