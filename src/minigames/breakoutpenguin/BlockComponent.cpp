#include "minigames/breakoutpenguin/BlockComponent.h"

#include "minigames/breakoutpenguin/Ice.h"

namespace minigames {

void BlockComponent::setupBlockBody(common::SpriteRipper* spriteRipper, stage::Space* space, const Row& row,
                                    stage::Point centre, double angle, stage::Tag tag) {
  points_ = row.points;
  setupAnimatedSpriteComponent(spriteRipper, BLOCK_NAME);
  setCurAnimFrame(row.frame);
  const auto body = stage::make<stage::Body>(stage::Body::Type::STATIC, centre);
  body->setAngle(angle);
  body->addTag(tag);
  const auto box = stage::Shape::box(scaled(row.width), scaled(row.height));
  box->setMaterial(BOUNCING_ICE);
  body->add(box);
  space->add(body);
  setupPhysics(body, row.width, row.height);
}

}  // namespace minigames
