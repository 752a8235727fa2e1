#pragma once

#include "blockstack/game/BlockStackGameManager.h"
#include "child/players/GamePlayer.h"

namespace players {

// Builds one tower in the middle of the turtle's back, of blocks that lie flat. Those that would make it
// uneven are laid down beside it.
class TowerPlayer : public GamePlayer {
 public:
  using Game = blockstack::BlockStackGameManager;

  TowerPlayer();

  // A player who rests leaves every block to the bird.
  bool isResting = false;

  Game& round() const { return game<Game>(); }
  using GamePlayer::sendUIEvent;

 protected:
  void act() override;

 private:
  double aimFor(const blockstack::Block& block) const;
};

}  // namespace players
