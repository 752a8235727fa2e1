/*
 * Runs the rounds of a play: in each frame it settles the speed, burns fuel, moves the penguin and
 * hands the same speed on to the things and the scenery. What he touches comes back from
 * PenpenPobManager through the public pickedUp methods, collidedWithObstacle and
 * madeItToEndOfLevel. The state of one round sits in round_, which setupRound replaces whole,
 * while lives, points and the level number outlast it. stopRound ends a round, and update then
 * does nothing until loseRound or startNextLevel sets up another.
 */
#include "penpen/game/PenpenGameManager.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "penpen/game/PenpenConsts.h"
#include "penpen/game/PenpenSounds.h"
#include "penpen/records/PenpenUserDataVO.h"
#include "stage/library/Library.h"

namespace penpen {

using arcade::SecretCodeConsts;
using Rules = PenpenGameRules;
using Sounds = PenpenSounds;

namespace {

constexpr const char* DEFAULT_RIPPER_KEY = "DefaultGameRipper";
constexpr const char* SLOWMO_FILTER_SPRITE_KEY = "Penpen.SlowmoFilterKey";
constexpr int TOTAL_LEVELS = std::tuple_size_v<decltype(LevelConsts::LEVELS_AR)>;
// The table of levels and the counts by which worldName picks a world must agree: 6 + 6 + 4 = 16.
static_assert(TOTAL_LEVELS == Rules::NUM_MOUNTAIN_LEVELS + Rules::NUM_WATER_LEVELS + Rules::NUM_CAVE_LEVELS);
constexpr int ENDLESS = common::SoundEffectPlayer::INFINITE_LOOPS;

PenpenUserDataVO& record() { return PenpenUserDataVO::getInstance(); }

bool isCodeEnabled(const char* code) { return arcade::ArcadeSecretCodeVO::getInstance().isCodeEnabled(code); }

}  // namespace

void PenpenGameManager::setupGame() {
  QMGameManager::setupGame();
  gameRipper()->rip(stage::Library::instance().find("Penpen"), PenpenEntity::SPRITE_KEY, DEFAULT_RIPPER_KEY);
  gameRipper()->rip(stage::Library::instance().find("SlowmoFilter"), SLOWMO_FILTER_SPRITE_KEY,
                    DEFAULT_RIPPER_KEY);
  Sounds::addSFX();
  // The penguin and the manager of things share this tag, by which the sensor callback knows him.
  const stage::Tag penpenCollisionType;
  background_.emplace(*this);
  pobs_ = stage::make<PenpenPobManager>(*this, penpenCollisionType);
  penpen_ = stage::make<PenpenEntity>(penpenCollisionType);
  obtainLayer(penpenLayer_).addChild(penpen_);
  setRemainingLives(Rules::STARTING_LIFE_COUNT);
  setupRound();
}

void PenpenGameManager::setupRound() {
  sendCustomEvent(RESET_CAMERA);
  // Must come before the HUD is told and the penguin is placed, since both read the fresh values
  // from here.
  round_ = {};
  needsToApplyThrust_ = false;
  tellFuel();
  setPickupsBonus(0);
  clearSlowmoFilter();
  setupWorld();
  // The same level again keeps its pools and only starts its records over. lastLevelNum_ begins at
  // 0, so the first round takes the other branch.
  if (levelNum_ == lastLevelNum_)
    pobs_->reset();
  else
    pobs_->setupNewLevel(levelNum_);
  lastLevelNum_ = levelNum_;
  penpen_->wakeUpPenpen();
  penpen_->setPlace(round_.flight.x, round_.flight.y);
  penpen_->setAlpha(isCodeEnabled(SecretCodeConsts::PENPEN_CHEAT_GHOST_CODE)
                        ? Rules::ALPHA_FOR_GHOST_PENPEN
                        : Rules::ALPHA_FOR_HEALTHY_PENPEN);
}

void PenpenGameManager::setupWorld() {
  const char* world = worldName();
  // Compares the text, not the pointers, because lastWorldName_ is a string_view. The highest
  // level is therefore recorded only on entering a world, at levels 1, 7 and 13.
  if (world == lastWorldName_) {
    background_->reset();
  } else {
    record().setHighestLevel(levelNum_);
    background_->setupNewWorld(world);
  }
  lastWorldName_ = world;
  Sounds::playWorld(world);
}

const char* PenpenGameManager::worldName() const {
  if (levelNum_ <= Rules::NUM_MOUNTAIN_LEVELS) return PenpenConsts::WORLD_MOUNTAIN;
  if (levelNum_ <= Rules::NUM_MOUNTAIN_LEVELS + Rules::NUM_WATER_LEVELS)
    return PenpenConsts::WORLD_UNDERWATER;
  return PenpenConsts::WORLD_CAVE;
}

void PenpenGameManager::startNextLevel() {
  if (levelNum_ < TOTAL_LEVELS) {
    ++levelNum_;
    return setupRound();
  }
  soundManager().playSFX(Sounds::GAME_COMPLETE);
  sendCustomEvent(GAME_COMPLETE);
}

void PenpenGameManager::enable() {
  // A press from before the game was enabled again doesn't carry over into the next frame.
  needsToApplyThrust_ = false;
  QMGameManager::enable();
}

// A round that is lost begins anew within the frame, and its things and scenery make their first step there.
void PenpenGameManager::update(double dt) {
  if (round_.isOver) return;
  // Comes first, because it may end slow motion and so change xVeloc, which the penguin, the
  // things and the scenery must share within a frame.
  updateSlowmo();
  updateJetpack();
  movePenpen();
  pobs_->update(xVeloc());
  round_.backgroundKillX += xVeloc();
  background_->update(round_.backgroundKillX);
  QMGameManager::update(dt);
}

void PenpenGameManager::updateSlowmo() {
  if (!round_.flight.isSlowmo()) return;
  ++round_.slowmoCounter;
  if (round_.slowmoCounter >= Rules::SLOWMO_COUNTS_UNTIL_START_EXITING &&
      !std::exchange(round_.hasStartedExitingSlowmo, true))
    soundManager().playSFX(Sounds::SLOWMO_EXIT, Sounds::SLOWMO_EXIT_UID);
  if (round_.slowmoCounter >= Rules::SLOWMO_COUNTS_UNTIL_FINISH_EXITING) endSlowmo();
}

void PenpenGameManager::updateJetpack() {
  // After a crash or an empty tank the player has no more thrust in this round, and gravity alone
  // moves the penguin up or down.
  if (round_.flight.fuelIsEmpty() || round_.hasCollidedWithObstacle) return;
  if (!needsToApplyThrust_) return setFlame(false);
  // A full tank of 1000 burns 5 a frame, so it lasts 200 frames of thrust, or 400 at the slow rate
  // of 2.5. The next thrust finds it empty and returns false, which puts the flame out.
  setFlame(round_.flight.thrust());
  tellFuel();
}

void PenpenGameManager::setFlame(bool on) {
  // Called in each frame with thrust to decide, but acts only on a change; otherwise the animation
  // and the looped sound would start over every time.
  if (std::exchange(round_.flameIsOn, on) == on) return;
  if (!on) {
    penpen_->flameOff();
    return soundManager().pauseSFX(Sounds::JETPACK_UID);
  }
  penpen_->flameOn();
  if (!round_.flight.isSlowmo()) soundManager().playSFX(Sounds::JETPACK, Sounds::JETPACK_UID, ENDLESS);
}

void PenpenGameManager::movePenpen() {
  // Without thrust the first frame takes yVeloc from -12 to -11.5, y from 250 to 238.5 and x from
  // 130 to 140.
  round_.flight.move();
  penpen_->setPlace(round_.flight.x, round_.flight.y);
  if (round_.flight.hasFallen()) loseRound();
}

void PenpenGameManager::pickedUpPoints(int points) {
  // The bonus belongs to the round: it joins existingPoints_ only when the level is completed.
  setPickupsBonus(round_.pickupsBonus + points);
  soundManager().playSFX(Sounds::PICKUP);
}

void PenpenGameManager::pickedUpFuel() {
  // There's no upper limit: 400 left becomes 1400.
  round_.flight.remainingFuel += Rules::FUEL_BONUS_AMOUNT;
  tellFuel();
  soundManager().playSFX(Sounds::PICKUP);
}

void PenpenGameManager::pickedUpLife() {
  setRemainingLives(remainingLives_ + 1);
  soundManager().playSFX(Sounds::PICKUP);
}

void PenpenGameManager::pickedUpSlowmo() {
  // A second one during slow motion neither prolongs it nor plays a sound.
  if (round_.flight.isSlowmo()) return;
  round_.flight.setSlowmo(true);
  round_.slowmoCounter = 0;
  soundManager().playSFX(Sounds::SLOWMO_ENTER, Sounds::SLOWMO_ENTER_UID);
  soundManager().playSFX(Sounds::SLOWMO_HEARTBEAT, Sounds::SLOWMO_HEARTBEAT_UID, ENDLESS);
  soundManager().pauseSFX(Sounds::SLOWMO_EXIT_UID);
  // Paused rather than stopped for good, as endSlowmo resumes it.
  soundManager().pauseSFX(Sounds::BG_UID);
  pobs_->enterSlowmo();
  addToLayer(obtainLayer(slowmoFilterLayer_, 0), SLOWMO_FILTER_SPRITE_KEY);
}

void PenpenGameManager::endSlowmo() {
  round_.flight.setSlowmo(false);
  soundManager().pauseSFX(Sounds::SLOWMO_ENTER_UID);
  soundManager().pauseSFX(Sounds::SLOWMO_HEARTBEAT_UID);
  soundManager().resumeSFX(Sounds::BG_UID);
  pobs_->exitSlowmo();
  clearSlowmoFilter();
}

void PenpenGameManager::clearSlowmoFilter() {
  // The layer is null until the first slow motion, yet setupRound comes through here in every
  // round.
  if (slowmoFilterLayer_) slowmoFilterLayer_->markAllEntitiesForDeletion();
}

void PenpenGameManager::collidedWithObstacle() {
  if (isCodeEnabled(SecretCodeConsts::PENPEN_CHEAT_GHOST_CODE)) return;
  penpen_->knockOutPenpen();
  // The round goes on: without thrust he drops until movePenpen finds him below the bottom
  // boundary, and only then is a life lost.
  round_.hasCollidedWithObstacle = true;
  soundManager().playSFX(Sounds::OBSTACLE);
}

void PenpenGameManager::madeItToEndOfLevel() {
  // Who has crashed may still drift into the portal, but that doesn't complete the level.
  if (round_.hasCollidedWithObstacle) return;
  penpen_->setAlpha(0);
  stopRound();
  existingPoints_ += round_.pickupsBonus;
  soundManager().playSFX(Sounds::LEVEL_COMPLETE);
  sendCustomEvent(LEVEL_COMPLETE, stage::Record{{"existingPoints", existingPoints_},
                                                {"levelNum", levelNum_},
                                                {"totalLevels", TOTAL_LEVELS}});
  if (levelNum_ == TOTAL_LEVELS)
    sendCustomEvent(SAVE_GAME_COMPLETE_ACCOMPLISHMENTS, stage::Record{{"existingPoints", existingPoints_}});
}

void PenpenGameManager::loseRound() {
  // Has to run before setupRound, which wipes the bonus that it adds to the record.
  stopRound();
  penpen_->setAlpha(Rules::ALPHA_FOR_CRASHED_PENPEN);
  if (!isCodeEnabled(SecretCodeConsts::PENPEN_CHEAT_UNLIMITED_LIVES_CODE))
    setRemainingLives(remainingLives_ - 1);
  record().increment(PenpenUserDataVO::TIMES_CRASHED);
  // With lives left the new round starts at once. At 0 the round stays over, so update stands
  // still.
  if (remainingLives_ > 0) return setupRound();
  soundManager().playSFX(Sounds::GAME_OVER);
  sendCustomEvent(RAN_OUT_OF_LIVES, stage::Record{{"existingPoints", existingPoints_}});
}

void PenpenGameManager::stopRound() {
  Sounds::pauseAll();
  // The record's total counts what was gathered in lost rounds too, unlike existingPoints_. A red
  // and a gold fish add 700 here even if he then falls.
  record().setTotalPoints(record().totalPoints() + round_.pickupsBonus);
  round_.isOver = true;
}

void PenpenGameManager::setPickupsBonus(int points) {
  round_.pickupsBonus = points;
  addHUDEvent(HUDConsts::POINTS, points);
}

void PenpenGameManager::setRemainingLives(int lives) {
  // A count out of range is dropped, not clamped: at 25 lives another one changes nothing and the
  // HUD isn't told.
  if (lives < 0 || lives > Rules::MAX_LIVES) return;
  remainingLives_ = lives;
  addHUDEvent(HUDConsts::LIVES, lives);
}

void PenpenGameManager::tellFuel() { addHUDEvent(HUDConsts::FUEL, round_.flight.remainingFuel); }

}  // namespace penpen
