#pragma once

#include "arcade/game/QMGameEntity.h"
#include "stage/events/Callback.h"

namespace blockstack {

// Flies from right to left with the blocks, again and again.
class Bird : public arcade::QMGameEntity {
 public:
  static constexpr double MIN_BIRD_X = 100;
  static constexpr double BIRD_STARTING_POINT = 1280;
  static constexpr double CLASSIC_SPEED = 3.7;
  static constexpr int CLASSIC_LIVES = 12;

  // The callback is called each time when it begins anew at the right.
  Bird(const std::string& spriteKey, const stage::Callback<>& resetBird)
      : QMGameEntity(spriteKey), resetBird_(resetBird) {}
  static stage::Ref<Bird> createPenelope(const stage::Callback<>& resetBird);

  // In pixels a step.
  void setSpeed(double speed) { birdSpeed_ = defaultSpeed_ = speed; }
  void slowDown(double speed, int frames);
  // How many blocks may fall into the sea with this bird.
  int lives() const { return lives_; }
  void setLives(int lives) { lives_ = lives; }

  void addedToStage() override;
  void update() override;

 private:
  stage::Callback<> resetBird_;
  double birdSpeed_ = 0;
  double defaultSpeed_ = 0;
  int lives_ = 0;
  int slowFramesLeft_ = 0;
};

}  // namespace blockstack
