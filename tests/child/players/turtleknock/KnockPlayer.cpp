#include "child/players/turtleknock/KnockPlayer.h"

#include <cmath>
#include <numbers>

#include "common/records/QMStaticVars.h"
#include "turtleknock/rules/TurtleKnockEvents.h"
#include "turtleknock/rules/TurtleKnockGameRules.h"

namespace players {

using Rules = turtleknock::TurtleKnockGameRules;
using UI = turtleknock::TurtleKnockUIEvents;

namespace {

constexpr double CROSSHAIR_DISTANCE = 400;
constexpr int LEAST_STEPS = 30;
constexpr int MOST_STEPS = 240;
constexpr int STEPS_TO_THE_END = 1500;

}  // namespace

KnockPlayer::KnockPlayer()
    : GamePlayer(stage::make<Game>(stage::make<arcade::QMGameRipper>()),
                 {Game::LEVEL_COMPLETE, Game::LEVEL_FAILED, Game::WORLD_COMPLETE}) {
  round().settle();
}

void KnockPlayer::shoot(double angle) {
  const double radians = angle * std::numbers::pi / 180;
  const double scale = common::QMStaticVars::scaleAmount();
  const stage::Record place{{"x", (Rules::CANNON.x + CROSSHAIR_DISTANCE * std::cos(radians)) * scale},
                            {"y", (Rules::CANNON.y - CROSSHAIR_DISTANCE * std::sin(radians)) * scale}};
  sendUIEvent(UI::MOVE_CROSSHAIR, stage::Record{{"crosshairPos", place}});
  play(1);
  sendUIEvent(UI::FIRE_CANNON);
  play(LEAST_STEPS);
  for (int step = LEAST_STEPS; step < MOST_STEPS && !isAtRest() && !isOver(); ++step) play(1);
}

void KnockPlayer::shootAll(const std::vector<double>& angles) {
  for (const double angle : angles) shoot(angle);
}

void KnockPlayer::finish() {
  for (int step = 0; step < STEPS_TO_THE_END && !isOver() && !isWaitingForAShot(); ++step) play(1);
}

bool KnockPlayer::isWaitingForAShot() const {
  return round().turtlesLeft() > 0 && round().remainingShots() > 0 && isAtRest();
}

}  // namespace players
