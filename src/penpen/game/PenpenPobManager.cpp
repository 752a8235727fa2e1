/*
 * Walks through a level's records as the penguin advances, borrowing an entity from a pool for
 * each one that comes into range and giving it back once it's behind him or picked up. A new level
 * builds the pools from its records, while reset keeps them and only rewinds. Records must be
 * sorted by origX, because both spawning and leaving stop at the first one that doesn't qualify.
 * Touches arrive through a sensor callback, which calls the game manager and queues what was
 * picked up for the next update.
 */
#include "penpen/game/PenpenPobManager.h"

#include <algorithm>
#include <deque>

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeConsts.h"
#include "penpen/game/PenpenGameManager.h"
#include "penpen/records/PenpenUserDataVO.h"
#include "stage/library/Library.h"

namespace penpen {

using common::PobObject;
using Codes = arcade::SecretCodeConsts;
using Record = PenpenUserDataVO;
using Rules = PenpenGameRules;

namespace {

constexpr const char* LEVEL_SPECIFIC_RIPPER_KEY = "Penpen.LevelSpecificRipperKey";
constexpr PobObject START_PORTAL{PobObject::START_PORTAL, 200, 384};
// Where those wait that are not on stage.
constexpr double IDLE_X = -100;

struct PickUp {
  std::string_view itemType;
  void (*effect)(PenpenGameManager& game);
  // None for lives.
  const char* counter = nullptr;
};

// As a template each fish gets a plain function, which fits the function pointer in the table.
template <int POINTS>
void pickUpFish(PenpenGameManager& game) {
  game.pickedUpPoints(POINTS);
}

constexpr PickUp PICK_UPS[] = {
    {PobObject::RED_FISH, pickUpFish<Rules::RED_FISH_POINTS>, Record::RED_FISH_COLLECTED},
    {PobObject::GOLD_FISH, pickUpFish<Rules::GOLD_FISH_POINTS>, Record::GOLD_FISH_COLLECTED},
    {PobObject::SILV_FISH, pickUpFish<Rules::SILV_FISH_POINTS>, Record::SILVER_FISH_COLLECTED},
    {PobObject::FUEL, [](PenpenGameManager& game) { game.pickedUpFuel(); }, Record::FUEL_COLLECTED},
    {PobObject::LIFE, [](PenpenGameManager& game) { game.pickedUpLife(); }},
    {PobObject::SLOWMO, [](PenpenGameManager& game) { game.pickedUpSlowmo(); }, Record::SLOWMO_COLLECTED},
};

// What a secret code puts in place of all that is neither a portal nor fuel.
constexpr std::pair<std::string_view, const char*> FISH_OF_CODES[] = {
    {Codes::PENPEN_CHEAT_ALL_RED_FISH_CODE, PobObject::RED_FISH},
    {Codes::PENPEN_CHEAT_ALL_GOLD_FISH_CODE, PobObject::GOLD_FISH},
    {Codes::PENPEN_CHEAT_ALL_SILVER_FISH_CODE, PobObject::SILV_FISH},
};

}  // namespace

PenpenPobManager::PenpenPobManager(PenpenGameManager& gameManager, stage::Tag penpenCollisionType)
    : gameManager_(gameManager) {
  gameManager.obtainLayer(pobsLayer_);
  PenpenGameManager::space()->onSensor(penpenCollisionType, pobCollisionType_,
                                       {this, &PenpenPobManager::pobInteraction});
}

void PenpenPobManager::setupNewLevel(int levelNum) {
  clearPools();
  // Kept unaltered, since a secret code rewrites only the copy in backstagePobObjects_ and each
  // reset starts from this one.
  originalLevel_ = LevelConsts::LEVELS_AR[levelNum - 1];
  resetBackstagePobObjects();
  // Comes after the records are reset, so that the pools match the item types a secret code has
  // put in.
  createPools();
}

void PenpenPobManager::reset() {
  // Those waiting here are still on stage and go back to their pools below. Left in the list, they
  // could be borrowed again and then be taken away by the next update.
  dyingEntities_.clear();
  // Goes through a copy, because returnEntityToPool erases from onStageEntities_.
  for (const auto& entity : std::vector(onStageEntities_)) returnEntityToPool(entity);
  resetBackstagePobObjects();
}

void PenpenPobManager::resetBackstagePobObjects() {
  backstagePobObjects_ = {START_PORTAL};
  backstagePobObjects_.insert(backstagePobObjects_.end(), originalLevel_.begin(), originalLevel_.end());
  numSpawned_ = 0;
  stagePrepX_ = Rules::ORIG_STAGE_PREP_X;
  checkForSecretCodeOverride();
}

void PenpenPobManager::checkForSecretCodeOverride() {
  using Enabled = arcade::ArcadeSecretCodeVO;
  const std::string code =
      Enabled::getInstance().whichGroupCodeIsEnabled(Enabled::CONFLICTING_GROUP_PICK_UPS);
  // If no code matches, the level's own records stand.
  for (const auto& [fishCode, fish] : FISH_OF_CODES) {
    if (fishCode != code) continue;
    for (PobObject& record : backstagePobObjects_)
      if (record.itemType != PobObject::START_PORTAL && record.itemType != PobObject::END_PORTAL &&
          record.itemType != PobObject::FUEL)
        record.itemType = fish;
  }
}

// Each holds as many as can be on stage at once.
void PenpenPobManager::createPools() {
  struct Window {
    const PobObject* first;
    std::deque<double> xs = {};
    std::size_t maxOnStage = 0;
  };
  std::map<std::string, Window> windows;
  for (const PobObject& record : backstagePobObjects_) {
    Window& window = windows.try_emplace(record.key(), Window{&record}).first->second;
    // Keeps the places of one key that fit within the stage's width of 2020. With things at 500,
    // 1500 and 2600, the third pushes out the first, as 2100 is too far apart, so the most at once
    // is two and not three.
    window.xs.push_back(record.origX);
    while (record.origX - window.xs.front() >= Rules::TOTAL_POB_STAGE_WIDTH) window.xs.pop_front();
    window.maxOnStage = std::max(window.maxOnStage, window.xs.size());
  }
  for (const auto& [key, window] : windows) {
    // Each item type in a level needs its PobKind, since the result is dereferenced at once.
    const PobKind& kind = *PobKind::find(window.first->itemType);
    const double scale = window.first->scale;
    PenpenGameManager::gameRipper()->rip(stage::Library::instance().find(kind.artClass), key,
                                         LEVEL_SPECIFIC_RIPPER_KEY, scale, scale);
    // The pool keeps this maker after the function has returned. The key is therefore copied out
    // of the local map, while the kind is held by reference and must outlive the pool.
    const auto make = [&kind, key, type = pobCollisionType_] {
      return stage::make<PobEntity>(kind, key, type);
    };
    pools_.emplace(key, Pool(make, &PobEntity::markForDeletion, static_cast<int>(window.maxOnStage)));
  }
}

void PenpenPobManager::clearPools() {
  dyingEntities_.clear();
  // Those on stage are out on loan, so they're marked here before the pools are disposed of.
  for (const auto& entity : std::exchange(onStageEntities_, {})) entity->markForDeletion();
  for (auto& [key, pool] : std::exchange(pools_, {})) pool.dispose();
}

void PenpenPobManager::update(double deltaX) {
  // The line starts at 1920 and moves with the penguin; the other edge lies 2020 behind it. At 10
  // a frame the start portal at 200 leaves in the 31st frame, when the line is at 2230 and the
  // edge at 210.
  stagePrepX_ += deltaX;
  while (numSpawned_ < backstagePobObjects_.size() && backstagePobObjects_[numSpawned_].origX < stagePrepX_)
    spawn(backstagePobObjects_[numSpawned_++]);
  for (const auto& entity : onStageEntities_) {
    // Entities stand in the order in which they came on stage, so the first one still in range
    // ends the search.
    if (entity->x() >= stagePrepX_ - Rules::TOTAL_POB_STAGE_WIDTH) break;
    dyingEntities_.push_back(entity);
  }
  for (const auto& entity : onStageEntities_) entity->pobMoveLoop();
  // Returned only now, because giving one back erases it from the list that the loops above go
  // through.
  for (const auto& entity : std::exchange(dyingEntities_, {})) returnEntityToPool(entity);
}

void PenpenPobManager::spawn(const PobObject& record) {
  const stage::Ref<PobEntity> entity = pools_.at(record.key()).borrow();
  // A returned entity is only moved aside, so one that is borrowed again may still be on the
  // layer.
  if (!entity->isOnStage()) pobsLayer_->addChild(entity);
  // An obstacle that was hit went back half transparent.
  entity->setAlpha(1);
  entity->setPlace(record.origX, record.origY);
  // enterSlowmo reaches only what is on stage when slow motion begins; later arrivals are slowed
  // here.
  if (gameManager_.flight().isSlowmo()) entity->enterSlowmo();
  onStageEntities_.push_back(entity);
}

void PenpenPobManager::returnEntityToPool(PobEntity* entity) {
  // One that was picked up and also fell behind is in the dying list twice. The second time
  // nothing is erased, and it isn't given back again.
  if (std::erase(onStageEntities_, entity) == 0) return;
  entity->setX(IDLE_X);
  pools_.at(entity->spriteKey()).giveBack(entity);
}

void PenpenPobManager::pobInteraction(const stage::Contact& contact) {
  const stage::Ref<PobEntity> pob = contact.b->entity<PobEntity>();
  if (!pob) return;
  // Obstacles and the end portal stay on stage after a touch; only what has a row in PICK_UPS is
  // taken away. A type without a row has no effect.
  if (pob->kind().isObstacle) {
    pob->setAlpha(Rules::ALPHA_FOR_HIT_OBSTACLES);
    return gameManager_.collidedWithObstacle();
  }
  const std::string_view itemType = pob->kind().itemType;
  if (itemType == PobObject::END_PORTAL) return gameManager_.madeItToEndOfLevel();
  for (const PickUp& pickUp : PICK_UPS) {
    if (pickUp.itemType != itemType) continue;
    pickUp.effect(gameManager_);
    dyingEntities_.push_back(pob);
    if (pickUp.counter) Record::getInstance().increment(pickUp.counter);
  }
}

void PenpenPobManager::enterSlowmo() {
  for (const auto& entity : onStageEntities_) entity->enterSlowmo();
}

void PenpenPobManager::exitSlowmo() {
  for (const auto& entity : onStageEntities_) entity->exitSlowmo();
}

}  // namespace penpen
