/*
 * Builds the pieces of a level and settles what happens to them in the physics space. createPob
 * checks each record and tags the bodies; the tags lead water contacts and collisions to the two
 * handlers. Points, breaking and the list of dry pieces go through the game manager, which in turn
 * asks here whether the turtles are in the water. Pieces that leave at the sides are found by
 * update.
 */
#include "turtleknock/game/TurtleKnockPobManager.h"

#include <cmath>

#include "turtleknock/game/TurtleKnockGameManager.h"
#include "turtleknock/game/TurtleKnockSounds.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"
#include "turtleknock/rules/TurtleKnockGameRules.h"

namespace turtleknock {

using common::QMError;
using common::QMLogger;
using Rules = TurtleKnockGameRules;

namespace {

constexpr double SMALLEST_SCALE = 0.1;
constexpr double LARGEST_SCALE = 5;

// The scale needs no test of its own for NaN or infinity, as neither passes both comparisons.
bool hasGoodNumbers(const TKPobObject& record) {
  return std::isfinite(record.origX) && std::isfinite(record.origY) && std::isfinite(record.rotation) &&
         record.scale >= SMALLEST_SCALE && record.scale <= LARGEST_SCALE;
}

stage::Ref<TKPobEntity> makeEntity(const TKPobKind& kind, const TKPobObject& record) {
  if (TKPobKind::isTurtle(record.itemType))
    return stage::make<TurtleEntity>(kind, record.key(), record.scale);
  if (record.itemType == TKPobObject::BOMB) return stage::make<BombEntity>(kind, record.key(), record.scale);
  if (record.itemType == TKPobObject::ELASTIC)
    return stage::make<ElasticEntity>(kind, record.key(), record.scale);
  return stage::make<TKPobEntity>(kind, record.key(), record.scale);
}

bool isA(const TKPobEntity& pob, std::string_view itemType) { return pob.itemType() == itemType; }

}  // namespace

TurtleKnockPobManager::TurtleKnockPobManager(TurtleKnockGameManager& game, stage::Tag waterCbType,
                                             stage::Tag collisionCbType)
    : game_(game), collisionCbType_(collisionCbType) {
  stage::Space* space = arcade::QMGameManager::space();
  space->onFluid(waterCbType, pobCbType_, {this, &TurtleKnockPobManager::handleWaterContact});
  space->onCollision(collisionCbType_, collisionCbType_, {this, &TurtleKnockPobManager::handleCollision});
}

void TurtleKnockPobManager::setupLevel(const TKLevelLayoutObject& level) {
  game_.setRemainingShots(stage::toInteger(level.numOfShots()));
  for (const TKPobObject& record : level.levelAr()) createPob(record);
}

void TurtleKnockPobManager::createPob(const TKPobObject& record) {
  const TKPobKind* kind = TKPobKind::find(record.itemType);
  // A cannonball is a known kind, but only the cannon may bring one into play.
  if (!kind || record.itemType == TKPobObject::CANNONBALL)
    return QMLogger::error(QMError("Invalid itemType"), stage::Record{{"itemType", record.itemType}});
  if (!hasGoodNumbers(record))
    return QMLogger::error(QMError("A piece that can't be placed"),
                           stage::Record{{"piece", record.toString()}});

  TurtleKnockLayers::rip({std::string(record.itemType), record.key()},
                         TurtleKnockLayers::LEVEL_SPECIFIC_RIPPER_KEY, record.scale);
  const auto pob = makeEntity(*kind, record);
  game_.layers()[TKLayer::POBS].addChild(pob);
  pob->setPlace(record.origX, record.origY);
  pob->setRotation(record.rotation);
  pob->body()->addTag(collisionCbType_);
  if (kind->stuff.bodyType == stage::Body::Type::DYNAMIC) {
    // A bomb has no water tag, so falling in doesn't reach handleWaterContact and leaves it among
    // the dry pieces.
    if (!isA(*pob, TKPobObject::BOMB)) pob->body()->addTag(pobCbType_);
    game_.addToDryDynamicPhysEntities(pob);
  }
  if (TKPobKind::isTurtle(record.itemType)) ++turtles_;
  xPosOfFurthestPob_ = std::max(xPosOfFurthestPob_, record.origX);
}

void TurtleKnockPobManager::update() {
  // A copy is walked because handlePobEntityEnterWater erases from the list itself. Pieces past
  // either side limit are treated as fallen into the water, cannonballs too.
  for (const auto& pob : std::vector(game_.dryDynamicPhysEntities()))
    if (pob->x() <= Rules::POBS_LEFT_EXIT_X || pob->x() >= Rules::POBS_RIGHT_EXIT_X)
      handlePobEntityEnterWater(*pob);
}

void TurtleKnockPobManager::handleWaterContact(const stage::Contact& contact) {
  if (auto* pob = contact.b->entity<TKPobEntity>()) handlePobEntityEnterWater(*pob);
}

void TurtleKnockPobManager::handlePobEntityEnterWater(TKPobEntity& pob) {
  // Contact can be reported again, and a piece may also cross a side limit; without this its
  // points and its turtle could count twice.
  if (pob.hasEnteredWater()) return;
  pob.enteredWater();
  game_.removeFromDryDynamicPhysEntities(&pob);
  game_.showPointsAnimation(pob.kind().points, {pob.x(), pob.y()});
  TurtleKnockSounds::playSplash(pob.itemType());
  if (!TKPobKind::isTurtle(pob.itemType()))
    return TurtleKnockUserDataVO::getInstance().incrementTotalPobsOverboard();
  // Counted first, since the game manager asks at once whether all turtles are in.
  ++turtlesInWater_;
  game_.turtleEnteredWater();
}

void TurtleKnockPobManager::handleCollision(const stage::Contact& contact) {
  auto* a = contact.a->entity<TKPobEntity>();
  auto* b = contact.b->entity<TKPobEntity>();
  if (!a || !b) return;
  double strength = std::hypot(contact.impulse.x, contact.impulse.y);
  // An impulse of (3, 4) has a strength of 5. The limit is tested before the cannonball's
  // multiplier, so a ball that only grazes a piece does no damage.
  if (strength > Rules::MIN_DAMAGE) {
    if (isA(*a, TKPobObject::CANNONBALL) || isA(*b, TKPobObject::CANNONBALL))
      strength *= Rules::CANNONBALL_DAMAGE_MULTIPLIER;
    applyDamageToPob(*a, strength);
    applyDamageToPob(*b, strength);
  }
  if (isA(*a, TKPobObject::ELASTIC)) b->boostOnNextFrame();
  if (isA(*b, TKPobObject::ELASTIC)) a->boostOnNextFrame();
}

void TurtleKnockPobManager::applyDamageToPob(TKPobEntity& pob, double amount) {
  // The frame tells whether a hit that didn't break the piece has changed its looks; only then is
  // a sound played, at a volume of 0.5 for half of MAX_DAMAGE_THRESHOLD.
  const int frame = pob.frame();
  if (pob.damage(std::abs(amount))) {
    game_.explodeItem(pob.kind().stuff.breaks, pob.body()->position());
    game_.removeFromDryDynamicPhysEntities(&pob);
    if (auto* bomb = dynamic_cast<BombEntity*>(&pob)) explodeBomb(*bomb);
  } else if (pob.frame() != frame) {
    const double volume = std::abs(amount) / Rules::MAX_DAMAGE_THRESHOLD;
    if (volume > 0 && volume < 1) TurtleKnockSounds::playDamage(pob.kind().stuff.breaks, volume);
  }
}

void TurtleKnockPobManager::explodeBomb(BombEntity& bomb) {
  // The blast damages other bombs through applyDamageToPob, which may come back here. With this
  // test, and explodeBomb called before the loop, two bombs near each other don't set each other
  // off without end.
  if (bomb.hasExploded()) return;
  bomb.explodeBomb();
  const stage::Point from = bomb.body()->position();
  for (const auto& body : arcade::QMGameManager::space()->bodiesInCircle(from, Rules::BLAST_RADIUS)) {
    const stage::Point way{body->position().x - from.x, body->position().y - from.y};
    const double distance = std::hypot(way.x, way.y);
    auto* pob = body->entity<TKPobEntity>();
    if (!pob || pob == &bomb || body->type() != stage::Body::Type::DYNAMIC || distance >= Rules::BLAST_RADIUS)
      continue;
    // The power falls evenly from BLAST_FORCE at the centre to nothing at the radius: a quarter of
    // the way out it is three quarters.
    const double power = (Rules::BLAST_RADIUS - distance) / Rules::BLAST_RADIUS * Rules::BLAST_FORCE;
    body->applyImpulse({way.x * power, way.y * power});
    applyDamageToPob(*pob, way.x * power * Rules::BOMB_BLAST_DAMAGE_MULTIPLIER);
  }
}

}  // namespace turtleknock
