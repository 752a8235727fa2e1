/*
 * Ties an entity's scene entry to a rigid body. The body holds the true place and angle; each
 * setter changes the body first and then copies it into the entry. The body joins the space in
 * enterSpace() and leaves it in clearEntity().
 */
#include "arcade/game/QMPhysicsEntity.h"

#include <numbers>

#include "arcade/game/QMGameManager.h"
#include "stage/physics/Space.h"

namespace arcade {

namespace {

// Degrees in one radian, about 57.3. The body counts in radians, the entry in degrees.
constexpr double DEGREES = 180 / std::numbers::pi;

}  // namespace

QMPhysicsEntity::QMPhysicsEntity(std::string spriteKey, const stage::Ref<stage::Body>& body,
                                 stage::Body::Type bodyType, std::string id)
    : QMGameEntity(std::move(spriteKey), std::move(id)),
      body_(body ? body : stage::make<stage::Body>(bodyType)) {
  entry().isCentred = true;
  body_->setEntity(this);
  updatePhysics();
}

double QMPhysicsEntity::rotation() const { return body_->angle() * DEGREES; }

void QMPhysicsEntity::setX(double x) {
  body_->setPosition({x, y()});
  updatePhysics();
}

void QMPhysicsEntity::setY(double y) {
  body_->setPosition({x(), y});
  updatePhysics();
}

void QMPhysicsEntity::setRotation(double degrees) {
  body_->setAngle(degrees / DEGREES);
  updatePhysics();
}

void QMPhysicsEntity::updatePhysics() {
  entry().place = body_->position();
  entry().rotation = rotation();
}

void QMPhysicsEntity::enterSpace() {
  // clearEntity() cuts this link, so an entity that enters again needs it anew.
  body_->setEntity(this);
  if (stage::Space* space = QMGameManager::space()) space->add(body_);
  updatePhysics();
}

void QMPhysicsEntity::clearEntity() {
  // Others may still hold the body, so it must not lead back to an entity that is gone.
  body_->setEntity(nullptr);
  if (const stage::Ref<stage::Space> space = body_->space()) space->remove(body_);
  QMGameEntity::clearEntity();
}

}  // namespace arcade
