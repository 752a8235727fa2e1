#include "blockstack/scenery/Bird.h"

#include "blockstack/assets/BlockStackSpriteConst.h"

namespace blockstack {

stage::Ref<Bird> Bird::createPenelope(const stage::Callback<>& resetBird) {
  const auto bird = stage::make<Bird>(BlockStackSpriteConst::PENELOPE_BIRD, resetBird);
  bird->setSpeed(CLASSIC_SPEED);
  bird->setLives(CLASSIC_LIVES);
  return bird;
}

void Bird::slowDown(double speed, int frames) {
  birdSpeed_ = speed;
  slowFramesLeft_ = frames;
}

void Bird::addedToStage() {
  play();
  setX(BIRD_STARTING_POINT);
}

void Bird::update() {
  if (slowFramesLeft_ > 0)
    --slowFramesLeft_;
  else
    birdSpeed_ = defaultSpeed_;
  setX(x() - birdSpeed_);
  if (x() < MIN_BIRD_X) {
    setX(BIRD_STARTING_POINT);
    resetBird_();
  }
  QMGameEntity::update();
}

}  // namespace blockstack
