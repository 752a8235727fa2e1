/*
 * Makes a ball at the cannon for each shot, pushes it off, and hears from the physics space when
 * it meets the water; until then the ball counts among the dry pieces that the game manager waits
 * for.
 */
#include "turtleknock/game/TurtleKnockCannonballManager.h"

#include "turtleknock/game/TurtleKnockGameManager.h"
#include "turtleknock/game/TurtleKnockSounds.h"
#include "turtleknock/levels/TKPobObject.h"
#include "turtleknock/rules/TurtleKnockGameRules.h"

namespace turtleknock {

TurtleKnockCannonballManager::TurtleKnockCannonballManager(TurtleKnockGameManager& game,
                                                           stage::Tag waterCbType, stage::Tag collisionCbType)
    : game_(game), collisionCbType_(collisionCbType) {
  arcade::QMGameManager::space()->onFluid(waterCbType, cannonballCbType_,
                                          {this, &TurtleKnockCannonballManager::handleWaterContact});
}

void TurtleKnockCannonballManager::fireCannonball(stage::Point impulse) {
  const auto ball =
      stage::make<TKPobEntity>(*TKPobKind::find(TKPobObject::CANNONBALL), TKSpriteConsts::CANNONBALL);
  ball->setPlace(TurtleKnockGameRules::CANNON.x, TurtleKnockGameRules::CANNON.y);
  game_.layers()[TKLayer::CANNONBALL].addChild(ball);
  game_.addToDryDynamicPhysEntities(ball);
  // The first tag brings in the collision handling that the pieces share, the second the water
  // contact registered in the constructor.
  ball->body()->addTag(collisionCbType_);
  ball->body()->addTag(cannonballCbType_);
  ball->body()->applyImpulse(impulse);
}

void TurtleKnockCannonballManager::handleWaterContact(const stage::Contact& contact) {
  auto* ball = contact.b->entity<TKPobEntity>();
  // A ball can touch the water more than once; only the first contact makes a splash.
  if (!ball || ball->hasEnteredWater()) return;
  ball->enteredWater();
  TurtleKnockSounds::playSplash(ball->itemType());
  game_.removeFromDryDynamicPhysEntities(ball);
}

}  // namespace turtleknock
