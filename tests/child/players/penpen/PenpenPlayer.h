#pragma once

#include "child/players/GamePlayer.h"
#include "penpen/game/PenpenGameManager.h"

namespace players {

// Plays the penguin game: presses as it is told, frame by frame.
class PenpenPlayer : public GamePlayer {
 public:
  using Game = penpen::PenpenGameManager;

  PenpenPlayer();

  Game& game() const { return GamePlayer::game<Game>(); }

  // Looks where the penguin is, and says whether to press.
  using Hand = std::function<bool(const penpen::PenpenFlight&)>;
  void fly(int frames, const Hand& hand);
  // Frame by frame.
  void fly(const std::vector<bool>& presses);
  // False when it has not come within a level's time.
  bool flyUntil(std::string_view event, const Hand& hand);

 protected:
  void act() override { game().setNeedsToApplyThrust(hand_ && hand_(game().flight())); }

 private:
  Hand hand_;
};

}  // namespace players
