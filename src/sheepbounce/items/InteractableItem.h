#pragma once

#include "arcade/game/QMPhysicsEntity.h"

namespace sheepbounce {

// Base of what hangs in the air for a character to touch. It waits for some seconds, flashes in the last one,
// and goes.
class InteractableItem : public arcade::QMPhysicsEntity {
 public:
  enum State {
    STATE_INITIALISED = -1,
    STATE_RUNNING,
    STATE_TIME_RUNNING_OUT,
    STATE_USER_INTERACTED,
    STATE_EXIT
  };

  State currentState() const { return currentState_; }

  // A character has touched it; no other one will.
  void hasBeenCollected();

  void update() override;

 protected:
  InteractableItem(const std::string& spriteKey, double radius);

  // In every frame until it is touched.
  virtual void turn() { setRotation(rotation() + 5); }
  virtual void flash() { playFlashing(1, 5); }
  // In every frame since it was touched, which count from 1.
  virtual void showCollected(int frame) = 0;

  void playFlashing(int start, int end);
  void playOnce(int start, int end);
  void leave() { enter(STATE_EXIT); }

 private:
  void enter(State state);

  State currentState_ = STATE_INITIALISED;
  int counter_ = 0;
};

}  // namespace sheepbounce
