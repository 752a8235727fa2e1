#include "turtleknock/pieces/TKPobEntity.h"

namespace turtleknock {

namespace {

constexpr int HURT_TURTLE = 1;
constexpr int WET_TURTLE = 2;

}  // namespace

TKPobEntity::TKPobEntity(const TKPobKind& kind, const std::string& spriteKey, double initScale)
    : QMPhysicsEntity(spriteKey, nullptr, kind.stuff.bodyType), health(kind.stuff.health), kind_(kind) {
  for (const auto& shape : kind.makeShapes(initScale)) body()->add(shape);
  setOffset(kind.pictureOffset);
}

bool TKPobEntity::damage(double amount) {
  if (disableDamage_ || kind_.stuff.breaks == TKStuff::Break::NEVER) return false;
  health -= amount;
  const int frames = kind_.stuff.damageFrames;
  setFrame(std::max(0, frames - 1 - static_cast<int>(frames * health / kind_.stuff.health)));
  if (health >= 0) return false;
  markForDeletion();
  return true;
}

void TurtleEntity::enteredWater() {
  TKPobEntity::enteredWater();
  setFrame(WET_TURTLE);
}

bool TurtleEntity::damage(double amount) {
  if (hasEnteredWater()) return false;
  health -= amount;
  if (health < 0) setFrame(HURT_TURTLE);
  return false;
}

ElasticEntity::ElasticEntity(const TKPobKind& kind, const std::string& spriteKey, double initScale)
    : TKPobEntity(kind, spriteKey, initScale) {
  setPlayBackMode(PlayBackMode::FORWARD);
}

bool ElasticEntity::damage(double) {
  play();
  return false;
}

}  // namespace turtleknock
