#include "minigames/breakoutpenguin/PhysSpriteComponent.h"

#include "common/tools/MathConvertor.h"

namespace minigames {

void PhysSpriteComponent::setupPhysics(stage::Body* body, double width, double height) {
  body_ = body;
  body_->setEntity(this);
  bodyWidth_ = static_cast<int>(scaled(width));
  bodyHeight_ = static_cast<int>(scaled(height));
  updateSkin();
  matchBody();
}

void PhysSpriteComponent::updateSkin(int, int) {
  AnimatedSpriteComponent::updateSkin(bodyWidth_ / 2, bodyHeight_ / 2);
}

void PhysSpriteComponent::moveLoop() { matchBody(); }

void PhysSpriteComponent::matchBody() {
  if (!body_ || (body_->isSleeping() && body_->type() != stage::Body::Type::KINEMATIC)) return;
  const stage::Point place = body_->position();
  setPlace(place.x, place.y);
  setRotation(common::MathConvertor::radiansToDegrees(body_->angle()));
}

void PhysSpriteComponent::clearComponentData() {
  if (body_ && body_->space()) body_->space()->remove(body_);
  body_ = nullptr;
  AnimatedSpriteComponent::clearComponentData();
}

}  // namespace minigames
