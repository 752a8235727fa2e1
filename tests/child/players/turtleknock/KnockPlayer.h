#pragma once

#include "child/players/GamePlayer.h"
#include "turtleknock/game/TurtleKnockGameManager.h"

namespace players {

// Plays the level that TurtleKnockModuleVO names, shot by shot, and waits after each until all has come to
// rest.
class KnockPlayer : public GamePlayer {
 public:
  using Game = turtleknock::TurtleKnockGameManager;

  KnockPlayer();

  // In degrees above the horizon.
  void shoot(double angle);
  // Those that it takes.
  void shootAll(const std::vector<double>& angles);
  // All shots that it takes, each at one of the turtles that are left and up to so many degrees beside it: as
  // a child who has seen how the balls fly.
  void shootAtTurtles(double error);
  // Lets the round come to its end, if it does.
  void finish();

  bool isAtRest() const { return round().areAllDryPhysicsBodiesAsleep(); }
  bool isPassed() const { return count(Game::LEVEL_COMPLETE) > 0; }
  Game& round() const { return game<Game>(); }

 private:
  void shootAtATurtle(double error);
  bool isWaitingForAShot() const;
  bool isOver() const { return isPassed() || count(Game::LEVEL_FAILED) > 0; }
};

}  // namespace players
