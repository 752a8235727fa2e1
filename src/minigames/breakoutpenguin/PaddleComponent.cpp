#include "minigames/breakoutpenguin/PaddleComponent.h"

#include "minigames/breakoutpenguin/Ice.h"

namespace minigames {

namespace {

// In design units, from the corner of the picture.
constexpr stage::Point BOARD{90, 80};
constexpr double BOARD_WIDTH = 174;
constexpr double BOARD_HEIGHT = 30;

}  // namespace

void PaddleComponent::createPaddleBody(common::SpriteRipper* spriteRipper, stage::Space* space,
                                       stage::Point origin, stage::Tag tag) {
  setupAnimatedSpriteComponent(spriteRipper, PADDLE_NAME);
  const auto body = stage::make<stage::Body>(stage::Body::Type::KINEMATIC, origin);
  body->addTag(tag);
  const auto board = stage::Shape::box(scaled(BOARD_WIDTH), scaled(BOARD_HEIGHT));
  board->move({BOARD.x * scaleAmount(), BOARD.y * scaleAmount()});
  board->setMaterial(BOUNCING_ICE);
  body->add(board);
  space->add(body);
  setupPhysics(body);
}

void PaddleComponent::applyForce(double steering) {
  const double rightmost = getStageWidth() - (BOARD.x + BOARD_WIDTH / 2) * scaleAmount();
  const double x = body()->position().x;
  double speed = -steering * SPEED_MULTIPLIER * scaleAmount();
  if (x < 0) speed = std::max(0.0, speed);
  if (x > rightmost) speed = std::min(0.0, speed);
  body()->setVelocity({speed, 0});
}

void PaddleComponent::defaultStateFunc() {
  if (!bounceMe_) return;
  updateCurAnimFrame(false);
  if (!isOnLastFrame()) return;
  setCurAnimFrameToFirstFrame();
  bounceMe_ = false;
}

}  // namespace minigames
