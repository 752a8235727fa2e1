/*
 * Plays the cannon game through the same UI events that its buttons send. Angles are in degrees
 * above the horizon, and every shot goes through shoot(), which also waits for its effect. Whoever
 * shoots at turtles gets an angle from the ball's flight, with a chosen error added.
 */
#include "child/players/turtleknock/KnockPlayer.h"

#include <cmath>
#include <numbers>

#include "common/records/QMStaticVars.h"
#include "common/tools/MathTools.h"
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
// Of a ball as it leaves the cannon, in pixels a second.
constexpr double BALL_SPEED = 1120;
// Whoever aims lower hits what a turtle stands on.
constexpr double TO_HEAD = 10;

// By which the ball meets that place on its way up, or as nearly as it can.
double angleTo(stage::Point place) {
  const double way = place.x - Rules::CANNON.x, rise = Rules::CANNON.y - place.y;
  const double pull = Rules::EARTH_GRAVITY.y, square = BALL_SPEED * BALL_SPEED;
  // Negative when the place is out of reach; the root is then taken as 0. Otherwise subtracting
  // the root picks the flatter of two paths.
  const double reach = square * square - pull * (pull * way * way + 2 * rise * square);
  return std::atan2(square - std::sqrt(std::max(0., reach)), pull * way) * 180 / std::numbers::pi;
}

}  // namespace

KnockPlayer::KnockPlayer()
    : GamePlayer(stage::make<Game>(stage::make<arcade::QMGameRipper>()),
                 {Game::LEVEL_COMPLETE, Game::LEVEL_FAILED, Game::WORLD_COMPLETE}) {
  round().settle();
}

void KnockPlayer::shoot(double angle) {
  const double radians = angle * std::numbers::pi / 180;
  const double scale = common::QMStaticVars::scaleAmount();
  // The crosshair lies on a circle around the cannon, and y is subtracted because it grows
  // downwards. At 30 degrees it is about 346 to the right and 200 above, before scaling.
  const stage::Record place{{"x", (Rules::CANNON.x + CROSSHAIR_DISTANCE * std::cos(radians)) * scale},
                            {"y", (Rules::CANNON.y - CROSSHAIR_DISTANCE * std::sin(radians)) * scale}};
  sendUIEvent(UI::MOVE_CROSSHAIR, stage::Record{{"crosshairPos", place}});
  play(1);
  sendUIEvent(UI::FIRE_CANNON);
  // Rest is asked for only after these steps, so that a scene still quiet as the ball leaves
  // doesn't end the wait. The loop then goes on to 240 steps at most.
  play(LEAST_STEPS);
  for (int step = LEAST_STEPS; step < MOST_STEPS && !isAtRest() && !isOver(); ++step) play(1);
}

// Angles that remain once no turtle is left are not fired.
void KnockPlayer::shootAll(const std::vector<double>& angles) {
  for (const double angle : angles)
    if (round().turtlesLeft() > 0) shoot(angle);
}

void KnockPlayer::shootAtTurtles(double error) {
  while (round().turtlesLeft() > 0 && round().remainingShots() > 0) shootAtATurtle(error);
}

void KnockPlayer::shootAtATurtle(double error) {
  std::vector<stage::Point> turtles;
  for (const auto& pob : round().dryDynamicPhysEntities())
    if (turtleknock::TKPobKind::isTurtle(pob->itemType())) turtles.push_back({pob->x(), pob->y() - TO_HEAD});
  // With no turtle in the list, at() throws instead of reading past the end.
  const double angle = angleTo(turtles.at(common::MathTools::randomIndex(turtles.size())));
  // The error is the largest deviation in degrees: 5 with a random 40 turns the cannon by 2.
  const double off = error * common::MathTools::randomNumber(-100, 100) / 100;
  shoot(std::clamp(angle + off, Rules::MIN_CANNON_ANGLE, Rules::MAX_CANNON_ANGLE));
}

// Ends early when the game is over or could take another shot. With no shots left it plays on
// until the game decides, or the steps run out.
void KnockPlayer::finish() {
  for (int step = 0; step < STEPS_TO_THE_END && !isOver() && !isWaitingForAShot(); ++step) play(1);
}

bool KnockPlayer::isWaitingForAShot() const {
  return round().turtlesLeft() > 0 && round().remainingShots() > 0 && isAtRest();
}

}  // namespace players
