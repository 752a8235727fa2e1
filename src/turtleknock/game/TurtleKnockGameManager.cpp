/*
 * Runs one round from set-up to result. setupGame builds the space, layers, helpers and pieces;
 * update then steps pictures, clouds, pieces and camera, while events from the controls aim and
 * fire the cannon. The last shot or the last turtle in the water starts a timer that waits for the
 * dry pieces to rest. Then decideRound fails the level, completes it, or first pays for unused
 * shots one at a time, and the result goes into the player's record before its event is sent.
 */
#include "turtleknock/game/TurtleKnockGameManager.h"

#include <cmath>
#include <numbers>

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/records/QMStaticVars.h"
#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "turtleknock/game/TurtleKnockSounds.h"
#include "turtleknock/game/TurtleKnockWaterManager.h"
#include "turtleknock/levels/TurtleKnockLevelConsts.h"
#include "turtleknock/records/TKLevelStarCalculator.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"
#include "turtleknock/rules/TurtleKnockEvents.h"
#include "turtleknock/rules/TurtleKnockGameRules.h"

namespace turtleknock {

using common::QMError;
using common::QMLogger;
using K = TKSpriteConsts;
using Record = TurtleKnockUserDataVO;
using Rules = TurtleKnockGameRules;
using UI = TurtleKnockUIEvents;

namespace {

const TKSprite SHARED_SPRITES[] = {
    {"TKWaterSurface", K::WATER_SURFACE},
    {"Boat", K::BOAT},
    {"Cannon", K::CANNON},
    {"CannonBall", K::CANNONBALL},
    {"TKBombExplosion", K::BOMB_EXPLOSION},
    {"TKWoodExplosion", K::WOOD_EXPLOSION},
    {"TKGlassExplosion", K::GLASS_EXPLOSION},
    {"TKPoints100", K::POINTS_100},
    {"TKPoints150", K::POINTS_150},
    {"TKPoints300", K::POINTS_300},
    {"TKPoints600", K::POINTS_600},
    {"TKPoints1000", K::POINTS_1000},
};

constexpr double MIDDLEGROUND_Y = 317;

struct Breaking {
  const char* explosion;
  double points;
  void (Record::*count)();
};

// In the order of TKStuff::Break.
constexpr Breaking BREAKINGS[] = {
    {},
    {K::BOMB_EXPLOSION, Rules::POINTS_EXPLODE_BOMB, &Record::incrementTotalBombsExploded},
    {K::GLASS_EXPLOSION, Rules::POINTS_EXPLODE_GLASS, &Record::incrementTotalGlassExploded},
    {K::WOOD_EXPLOSION, Rules::POINTS_EXPLODE_WOOD, &Record::incrementTotalWoodExploded},
};

TurtleKnockModuleVO& chosen() { return TurtleKnockModuleVO::getInstance(); }
Record& record() { return Record::getInstance(); }

// The numbers count from one: world 2, level 3 is found at [1][2].
const TKLevelLayoutObject& chosenLevel() {
  return TurtleKnockLevelConsts::ALL_WORLDS_AR()[chosen().worldNum - 1][chosen().levelNum - 1];
}

// What comes from outside may be anything.
TKLevelLayoutObject readTestLevel() {
  try {
    return TKLevelLayoutObject(common::QMJson::parse(chosen().level));
  } catch (const std::exception& error) {
    // The round goes on with a default layout, so a bad test level doesn't stop the set-up with an
    // exception.
    QMLogger::error(QMError(std::string("The test level can't be read: ") + error.what()));
    return {};
  }
}

}  // namespace

// The order matters: the managers of pieces and cannonballs register their callbacks with the
// space, those of the pictures need the layers, and setupPobs needs the pobs_ made in setupScene.
void TurtleKnockGameManager::setupGame() {
  createSpace(Rules::gravity());
  for (const TKSprite& sprite : SHARED_SPRITES)
    TurtleKnockLayers::rip(sprite, TurtleKnockLayers::SHARED_RIPPER_KEY);
  TurtleKnockSounds::precache();
  layers_.emplace(*this);
  explosions_.emplace(*layers_);
  pointsPictures_.emplace(*layers_);
  setPoints(0);
  setupScene();
  setupPobs();
  TurtleKnockSounds::playBackground();
}

void TurtleKnockGameManager::setupScene() {
  const TKWorldSprites world = TKWorldSprites::of(chosen().worldNum);
  layers_->showOfWorld(TKLayer::STATIC_BACKGROUND, world.staticScenery);
  layers_->showOfWorld(TKLayer::MIDDLEGROUND, world.middleground, MIDDLEGROUND_Y);
  layers_->showOfWorld(TKLayer::FOREGROUND, world.foreground, world.foregroundY);
  clouds_.emplace(*layers_, world.clouds);
  cannon_ = addToLayer((*layers_)[TKLayer::BOAT], K::CANNON, Rules::CANNON.x, Rules::CANNON.y);
  addToLayer((*layers_)[TKLayer::BOAT], K::BOAT, Rules::BOAT.x, Rules::BOAT.y);
  // The water and both helpers get the same water tag, and both helpers the same collision tag, so
  // that cannonballs and pieces meet in one collision callback.
  const stage::Tag water;
  const stage::Tag collision;
  TurtleKnockWaterManager::setup(*layers_, world, water);
  pobs_ = stage::make<TurtleKnockPobManager>(*this, water, collision);
  cannonballs_ = stage::make<TurtleKnockCannonballManager>(*this, water, collision);
}

void TurtleKnockGameManager::setupPobs() {
  if (chosen().levelTest)
    pobs_->setupLevel(readTestLevel());
  else
    pobs_->setupLevel(chosenLevel());
}

void TurtleKnockGameManager::storeCamera(arcade::QMCamera* camera) {
  camera_.start(camera, pobs_->xPosOfFurthestPob(), width());
}

// Runs the game's own steps ahead of play. prestepIsRunning holds back camera, aiming and boosts
// in update, and damage is off so that pieces dropping onto each other don't break.
void TurtleKnockGameManager::settle() {
  prestepIsRunning = true;
  for (const auto& pob : dry_) pob->disableDamage();
  for (int i = 0; i < Rules::SETTLING_STEPS; ++i) onUpdateGameManager();
  for (const auto& pob : dry_) pob->enableDamage();
  prestepIsRunning = false;
}

void TurtleKnockGameManager::update(double dt) {
  if (roundIsOver_) return;
  explosions_->update();
  pointsPictures_->update();
  clouds_->update();
  pobs_->update();
  // The camera stands first because || stops at the first true: the other way round it would miss
  // its step whenever the cross-hair had moved. A moved camera changes the angle too, as the
  // cross-hair is kept in screen pixels.
  if (!prestepIsRunning && (camera_.update() || crosshairHasMoved_)) recalculateFiringAngle();
  QMGameManager::update(dt);
  if (!prestepIsRunning) boostPobs();
}

void TurtleKnockGameManager::boostPobs() {
  if (!space()) return;
  for (const auto& body : space()->awakeBodies()) {
    auto* pob = body->entity<TKPobEntity>();
    if (!pob || !pob->boostMe()) continue;
    const stage::Point velocity = body->velocity();
    body->setVelocity(
        {velocity.x * Rules::ELASTIC_POB_BOUNCE_MULTI, velocity.y * Rules::ELASTIC_POB_BOUNCE_MULTI});
  }
}

void TurtleKnockGameManager::onUIEvent(const std::string& key, const stage::Value& body) {
  if (key == UI::MOVE_CROSSHAIR) return moveCrosshair(body.get("crosshairPos"));
  if (key == UI::FIRE_CANNON) {
    camera_.endCoursePreview();
    return fireCannon();
  }
  if (key == UI::START_VARIABLE_SPEED_SCROLL)
    return camera_.startScrolling(body.get("crosshairDeltaX").toNumber());
  if (key == UI::STOP_SCROLLING) return camera_.stopScrolling();
  QMLogger::error(QMError(QMError::SWITCH_NOT_FOUND), stage::Record{{"sw", key}});
}

// The first place is only where the cross-hair begins.
void TurtleKnockGameManager::moveCrosshair(const stage::Value& place) {
  if (crosshair_) camera_.endCoursePreview();
  // At a scale of 2 a place of (600, 400) becomes (300, 200), in the same units as the cannon's
  // place.
  const double scale = common::QMStaticVars::scaleAmount();
  crosshair_ = {place.get("x").toNumber() / scale, place.get("y").toNumber() / scale};
  crosshairHasMoved_ = true;
}

void TurtleKnockGameManager::recalculateFiringAngle() {
  crosshairHasMoved_ = false;
  if (!crosshair_) return;
  // The camera's x turns the screen place into a world place, and y is taken from the cannon's
  // because it grows downwards. A cross-hair 100 right of and 100 above the cannon gives 45
  // degrees, and a rotation of -45.
  const double angle =
      std::atan2(Rules::CANNON.y - crosshair_->y, crosshair_->x + camera_.x() - Rules::CANNON.x);
  const double degrees = angle * 180 / std::numbers::pi;
  // An aim outside the cannon's range keeps the last good angle, so a shot still goes that way.
  if (degrees < Rules::MIN_CANNON_ANGLE || degrees > Rules::MAX_CANNON_ANGLE) return;
  firingAngle_ = angle;
  cannon_->setRotation(-degrees);
}

void TurtleKnockGameManager::fireCannon() {
  if (remainingShots_ <= 0 || !firingAngle_) return;
  // The minus sends the ball up. At 30 degrees the impulse is about 0.87 of FIRE_POWER to the
  // right and 0.5 upwards.
  cannonballs_->fireCannonball(
      {std::cos(*firingAngle_) * Rules::FIRE_POWER, -std::sin(*firingAngle_) * Rules::FIRE_POWER});
  TurtleKnockSounds::playShot();
  setRemainingShots(remainingShots_ - 1);
  if (remainingShots_ == 0) startEndOfRoundTimer();
}

void TurtleKnockGameManager::setRemainingShots(int shots) {
  remainingShots_ = std::max(0, shots);
  addHUDEvent(TurtleKnockHUDEvents::SHOTS, remainingShots_);
}

void TurtleKnockGameManager::setPoints(double points) {
  points_ = points;
  addHUDEvent(TurtleKnockHUDEvents::POINTS, points_);
}

void TurtleKnockGameManager::showPointsAnimation(double points, stage::Point place) {
  if (points <= 0) return;
  // Added before the picture is looked up, so points without a picture still count.
  setPoints(points_ + points);
  pointsPictures_->addAnimation(points, place);
}

void TurtleKnockGameManager::turtleEnteredWater() {
  record().incrementTotalTurtlesOverboard();
  if (pobs_->allTurtlesAreInWater()) startEndOfRoundTimer();
}

void TurtleKnockGameManager::explodeItem(TKStuff::Break breaks, stage::Point place) {
  const Breaking& breaking = BREAKINGS[static_cast<int>(breaks)];
  explosions_->play(breaking.explosion, place);
  (record().*breaking.count)();
  TurtleKnockSounds::playBreaking(breaks);
  showPointsAnimation(breaking.points, place);
}

void TurtleKnockGameManager::startEndOfRoundTimer() {
  // The last shot and the last turtle can both ask for this; the second finds the timer there and
  // changes nothing.
  if (endOfRoundTimer_) return;
  endOfRoundTimer_ =
      createTimer(Rules::END_OF_ROUND_TIMER_DUR, 0, {this, &TurtleKnockGameManager::checkEndOfRound});
}

void TurtleKnockGameManager::checkEndOfRound() {
  // The count of checks is a limit, so a piece that keeps rolling can't hold up the result for
  // ever.
  if (!areAllDryPhysicsBodiesAsleep() &&
      endOfRoundTimer_->currentCount() < Rules::MAX_NUM_OF_SLEEPING_BODY_CHECKS)
    return;
  endOfRoundTimer_->stop();
  decideRound();
}

bool TurtleKnockGameManager::areAllDryPhysicsBodiesAsleep() const {
  // True when no dry piece is left. A body that is awake but no faster than the limits counts as
  // resting, with x and y each measured by itself.
  return std::ranges::all_of(dry_, [](const stage::Ref<TKPobEntity>& pob) {
    const stage::Body& body = *pob->body();
    return body.isSleeping() || (std::abs(body.angularVelocity()) <= Rules::MIN_ANGULAR_VEL &&
                                 std::abs(body.velocity().x) <= Rules::MIN_LINEAR_VEL &&
                                 std::abs(body.velocity().y) <= Rules::MIN_LINEAR_VEL);
  });
}

void TurtleKnockGameManager::decideRound() {
  // Turtles are judged here and not at the last shot, since one may still fall while the pieces
  // come to rest.
  if (!pobs_->allTurtlesAreInWater()) return levelFailed();
  if (remainingShots_ == 0) return levelComplete();
  bonusTimer_ = createTimer(Rules::REMAINING_SHOTS_BONUS_TIMER_DUR, 0,
                            {this, &TurtleKnockGameManager::payRemainingShot});
}

void TurtleKnockGameManager::payRemainingShot() {
  // One shot for each tick: with 3 left, three ticks pay and the fourth completes the level.
  if (remainingShots_ > 0) {
    setRemainingShots(remainingShots_ - 1);
    showPointsAnimation(Rules::POINTS_REMAINING_SHOTS, Rules::BONUS);
    return TurtleKnockSounds::playBonus();
  }
  bonusTimer_->stop();
  levelComplete();
}

void TurtleKnockGameManager::stopRound() {
  roundIsOver_ = true;
  record().setTotalPoints(record().totalPoints() + static_cast<std::uint32_t>(points_));
  TurtleKnockSounds::pauseBackground();
}

void TurtleKnockGameManager::levelFailed() {
  stopRound();
  record().incrementTimesLevelFailed(chosen().worldNum, chosen().levelNum);
  sendCustomEvent(LEVEL_FAILED, stage::Record{{"points", points_}});
}

void TurtleKnockGameManager::levelComplete() {
  stopRound();
  record().incrementTimesLevelPassed(chosen().worldNum, chosen().levelNum);
  // After a secret code the pass still counts and the points still add to the total, but no high
  // score, stars or unlocked level are stored.
  if (arcade::ArcadeSecretCodeVO::getInstance().aCodeHasBeenUsedInThisGame())
    QMLogger::debug("A Secret Code was used");
  else
    storeStars();
  TurtleKnockSounds::playLevelComplete();
  sendCustomEvent(LEVEL_COMPLETE, stage::Record{{"points", points_}});
}

void TurtleKnockGameManager::storeStars() {
  const int worldNum = chosen().worldNum;
  const int levelNum = chosen().levelNum;
  record().updateLevelHighScore(worldNum, levelNum, points_);
  // Read before the new rating is stored, because the last line must know whether the level had a
  // star before this round.
  const int oldStars = record().retrieveLevelStarRating(worldNum, levelNum);
  const int stars = TKLevelStarCalculator::calculateLevelStarRating(points_, chosenLevel());
  record().updateLevelStarRating(worldNum, levelNum, stars);
  if (chosen().levelTest) return;
  if (record().isThereAnotherLevelForThisWorld(worldNum, levelNum))
    return record().unlockLevel(worldNum, levelNum + 1);
  if (record().isThereAnotherWorldForThisGame(worldNum)) record().unlockWorld(worldNum + 1);
  if (oldStars == 0 && stars > 0) sendCustomEvent(WORLD_COMPLETE, worldNum);
}

}  // namespace turtleknock
