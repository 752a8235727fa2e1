#pragma once

#include "arcade/game/QMGameEntity.h"
#include "stage/physics/Body.h"

namespace arcade {

// An entity that a rigid body moves. The middle of its picture lies on the body. The body leads back to it by
// entity<QMPhysicsEntity>().
class QMPhysicsEntity : public QMGameEntity {
 public:
  // A given body stays as it is; without one an empty one of the type is made.
  explicit QMPhysicsEntity(std::string spriteKey, const stage::Ref<stage::Body>& body = nullptr,
                           stage::Body::Type bodyType = stage::Body::Type::DYNAMIC, std::string id = {});

  stage::Body* body() const { return body_; }

  double x() const override { return body_->position().x; }
  double y() const override { return body_->position().y; }
  double rotation() const override;
  void setX(double x) override;
  void setY(double y) override;
  void setRotation(double degrees) override;

  // Brings the picture to where the body is now.
  void updatePhysics();
  void clearEntity() override;

 private:
  void enterSpace() override;

  stage::Ref<stage::Body> body_;
};

}  // namespace arcade
