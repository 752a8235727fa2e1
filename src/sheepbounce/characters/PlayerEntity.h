#pragma once

#include "arcade/game/QMPhysicsEntity.h"
#include "sheepbounce/characters/Shadow.h"
#include "sheepbounce/characters/SheepBounceCharacter.h"

namespace sheepbounce {

// A character that the student keeps in the air. On the ground it gets up after a while, and then finds
// something to do.
class PlayerEntity : public arcade::QMPhysicsEntity {
 public:
  // In frames
  static constexpr int TIME_SPENT_WHEN_GROUND_HIT = 60;
  static constexpr int TIME_SPENT_STANDING_B4_EATING = 200;

  enum State { STATE_GROUND_HIT, STATE_STANDING, STATE_IDLE, STATE_BOUNCING, STATE_EXPLODING };

  explicit PlayerEntity(const PlayerKind& kind);

  State state() const { return state_; }
  void setShadow(const stage::Ref<Shadow>& shadow) { shadow_ = shadow; }

  void stopMovement();
  void groundHit();
  void standUp();
  void bouncing();
  void idle();
  // Passes through the others from now on, and leaves when the explosion is over.
  void meGoBoomNow();

  void update() override;

 protected:
  void playComplete() override;

 private:
  void enter(State state);
  void show(int frame);

  const PlayerKind& kind_;
  State state_ = STATE_BOUNCING;
  int counter_ = 0;
  stage::Ref<Shadow> shadow_;
};

}  // namespace sheepbounce
