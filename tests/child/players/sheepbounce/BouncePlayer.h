#pragma once

#include "child/players/GamePlayer.h"
#include "sheepbounce/game/SheepBounceGameManager.h"

namespace players {

// Keeps the sheep up: taps it from below whenever it sinks, so that it flies towards the aim.
class BouncePlayer : public GamePlayer {
 public:
  using Game = sheepbounce::SheepBounceGameManager;

  BouncePlayer();

  // Where the sheep is wanted; it is tapped again in the air until it is so high.
  stage::Point aim{512, 560};
  // A player who rests does nothing.
  bool isResting = false;

  Game& round() const { return game<Game>(); }
  sheepbounce::PlayerEntity& sheep() const { return *round().characters().front(); }

 protected:
  void act() override;

 private:
  int lastTap_ = 0;
};

}  // namespace players
