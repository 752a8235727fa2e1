#include "blockstack/scenery/WaterEntity.h"

namespace blockstack {

namespace {

constexpr double LOWEST = 3;

}  // namespace

WaterEntity::WaterEntity(const std::string& spriteKey, bool reverse)
    : QMGameEntity(spriteKey), waterYOffset_(reverse ? LOWEST : 0), goingDown_(!reverse) {}

void WaterEntity::setYPos(double y) {
  actualY_ = y;
  setY(y);
}

void WaterEntity::update() {
  if (skipper_++ == FRAMES_TO_SKIP) {
    skipper_ = 0;
    bob();
  }
  QMGameEntity::update();
}

void WaterEntity::bob() {
  speed_ = std::clamp(speed_ + (goingDown_ ? ACCELERATION : -ACCELERATION), -MAX_SPEED, MAX_SPEED);
  waterYOffset_ += speed_;
  if (goingDown_ ? waterYOffset_ >= LOWEST : waterYOffset_ <= 0) goingDown_ = !goingDown_;
  setY(actualY_ + waterYOffset_);
}

}  // namespace blockstack
