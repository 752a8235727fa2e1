#include "sheepbounce/characters/PlayerEntity.h"

#include "sheepbounce/assets/SheepBounceAssets.h"

namespace sheepbounce {

namespace {

constexpr std::uint32_t CHARACTERS = 1;
constexpr std::uint32_t EXPLODING = 2;
constexpr int STANDING_FRAME = 0;

}  // namespace

PlayerEntity::PlayerEntity(const PlayerKind& kind)
    : QMPhysicsEntity(SheepBounceAssets::ASSET_SHEEPBOUNCE_CHARACTER), kind_(kind) {
  const stage::Ref<stage::Shape> shape = kind.makeShape();
  shape->setMaterial({.density = kind.density});
  shape->setGroups(CHARACTERS, ~EXPLODING);
  body()->add(shape);
}

void PlayerEntity::stopMovement() {
  body()->setVelocity({});
  body()->setAngularVelocity(0);
  setRotation(0);
}

void PlayerEntity::groundHit() {
  show(kind_.groundHitFrame);
  stopMovement();
  enter(STATE_GROUND_HIT);
}

void PlayerEntity::standUp() {
  show(STANDING_FRAME);
  stopMovement();
  enter(STATE_STANDING);
}

void PlayerEntity::bouncing() {
  show(STANDING_FRAME);
  enter(STATE_BOUNCING);
}

void PlayerEntity::idle() {
  play(kind_.idle.start, kind_.idle.end);
  enter(STATE_IDLE);
}

void PlayerEntity::meGoBoomNow() {
  setPlayBackMode(PlayBackMode::FORWARD);
  play(kind_.explosion.start, kind_.explosion.end);
  enter(STATE_EXPLODING);
  if (shadow_) shadow_->markForDeletion();
  for (const auto& shape : body()->shapes()) shape->setGroups(EXPLODING, ~EXPLODING);
}

void PlayerEntity::update() {
  QMPhysicsEntity::update();
  if (state_ == STATE_GROUND_HIT && ++counter_ == TIME_SPENT_WHEN_GROUND_HIT) return standUp();
  if (state_ == STATE_STANDING && ++counter_ == TIME_SPENT_STANDING_B4_EATING) idle();
}

void PlayerEntity::playComplete() {
  if (state_ == STATE_EXPLODING) markForDeletion();
}

void PlayerEntity::enter(State state) {
  state_ = state;
  counter_ = 0;
}

void PlayerEntity::show(int frame) {
  pause();
  setFrame(frame);
}

}  // namespace sheepbounce
