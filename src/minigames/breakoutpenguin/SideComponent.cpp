#include "minigames/breakoutpenguin/SideComponent.h"

namespace minigames {

LeftSideComponent::LeftSideComponent()
    : SideComponent(SIDE_NAME, {{0, 0},
                                {359, 0},
                                {295, 28},
                                {252, 37},
                                {226, 55},
                                {204, 63},
                                {174, 108},
                                {170, 159},
                                {164, 209},
                                {154, 257},
                                {142, 266},
                                {125, 333},
                                {95, 376},
                                {84, 438},
                                {0, 540}}) {}

RightSideComponent::RightSideComponent()
    : SideComponent(SIDE_NAME, {{0, 0},
                                {323, 0},
                                {323, 588},
                                {277, 518},
                                {270, 453},
                                {249, 421},
                                {198, 312},
                                {181, 274},
                                {167, 265},
                                {145, 171},
                                {152, 106},
                                {135, 61},
                                {86, 29}}) {}

void SideComponent::createSideBody(common::SpriteRipper* spriteRipper, stage::Space* space,
                                   stage::Point place) {
  setupAnimatedSpriteComponent(spriteRipper, sideName_);
  const auto body = stage::make<stage::Body>(stage::Body::Type::STATIC, place);
  for (stage::Point& corner : outline_) corner = {corner.x * scaleAmount(), corner.y * scaleAmount()};
  for (const auto& piece : stage::Shape::pieces(outline_)) body->add(piece);
  space->add(body);
  setupPhysics(body);
}

}  // namespace minigames
