#include "penpen/pobs/PobEntity.h"

namespace penpen {

PobEntity::PobEntity(const PobKind& kind, const std::string& spriteKey, stage::Tag pobCollisionType)
    : QMPhysicsEntity(spriteKey, nullptr, stage::Body::Type::KINEMATIC), kind_(kind) {
  for (const PobShape& each : kind.shapes) {
    const auto shape =
        each.corners.empty() ? stage::Shape::circle(each.radius) : stage::Shape::polygon(each.corners);
    shape->setSensor(true);
    shape->setGroups(POBS_GROUP, PENPEN_GROUP);
    body()->add(shape);
  }
  body()->addTag(pobCollisionType);
  setOffset(kind.pictureOffset);
}

void PobEntity::setY(double y) {
  bob_ = {y, y};
  QMPhysicsEntity::setY(y);
}

void PobEntity::pobMoveLoop() {
  if (!kind_.bobs) return;
  bob_.move();
  QMPhysicsEntity::setY(bob_.y);
}

std::string PobEntity::toString() const {
  return "[itemType: " + std::string(kind_.itemType) + ", spriteKey: " + spriteKey() +
         ", isOnStage: " + (isOnStage() ? "true" : "false") + "]";
}

}  // namespace penpen
