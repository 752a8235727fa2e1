#pragma once

#include "child/players/GamePlayer.h"
#include "penpen/game/PenpenGameManager.h"

namespace players {

// Plays the penguin game: presses as it is told, frame by frame. Each round it begins by itself, with a press
// that takes no step of the play.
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
  void act() override;

 private:
  void takeOff();

  Hand hand_;
};

}  // namespace players
