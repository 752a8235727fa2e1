#include "minigames/breakoutpenguin/BallComponent.h"

#include "common/tools/MathTools.h"
#include "minigames/breakoutpenguin/Ice.h"
#include "stage/time/Timers.h"

namespace minigames {

namespace {

// In design units.
constexpr double RADIUS = 25;
constexpr double WIDTH = 55;
constexpr double HEIGHT = 50;

constexpr int FIRST_FRAME = 2;
constexpr double BEFORE_THE_START = 10;
constexpr double MOST_PUSH_ASIDE = 50;
constexpr double PUSH_DOWN = 5;
// In design units a second: what is slower sideways flies straight, and what is faster downwards falls.
constexpr double STRAIGHT = 10;
constexpr double FALLING = 20;

}  // namespace

void BallComponent::setupBallBody(common::SpriteRipper* spriteRipper, stage::Space* space,
                                  stage::Point centre, stage::Tag tag) {
  setupAnimatedSpriteComponent(spriteRipper, BALL_NAME);
  setCurAnimFrame(FIRST_FRAME);
  const auto body = stage::make<stage::Body>(stage::Body::Type::DYNAMIC, centre);
  body->addTag(tag);
  const auto circle = stage::Shape::circle(RADIUS * scaleAmount());
  circle->setMaterial(BOUNCING_ICE);
  body->add(circle);
  space->add(body);
  setupPhysics(body, WIDTH, HEIGHT);
}

void BallComponent::startBall() {
  stage::Timers::instance().callLater(BEFORE_THE_START, {this, [this] { push(PUSH_DOWN); }});
}

void BallComponent::push(double down) {
  // On a larger screen the ball is heavier, and its way longer.
  const double strength = std::pow(scaleAmount(), 3);
  body()->applyImpulse(
      {common::MathTools::randomNumber(-MOST_PUSH_ASIDE, MOST_PUSH_ASIDE) * strength, down * strength});
}

void BallComponent::bounce() {
  ++numBounces_;
  // Whoever reaches it only with the end of the board has saved it too.
  const stage::Point velocity = body()->velocity();
  body()->setVelocity({velocity.x, -std::abs(velocity.y)});
  // Straight up and down it would come back to a resting paddle for ever.
  if (std::abs(body()->velocity().x) < STRAIGHT * scaleAmount()) push(0);
}

void BallComponent::moveLoop() {
  stage::Point velocity = body()->velocity();
  const double speed = std::min(MIN_Y_VELOCITY + VELOCITY_ADD * numBounces_, MAX_Y_VELOCITY);
  const double fastestAside = MAX_X_VELOCITY * scaleAmount();
  if (velocity.y != 0) velocity.y = std::copysign(speed * scaleAmount(), velocity.y);
  velocity.x = std::clamp(velocity.x, -fastestAside, fastestAside);
  body()->setVelocity(velocity);
  PhysSpriteComponent::moveLoop();
}

void BallComponent::defaultStateFunc() {
  const bool falls = body()->velocity().y > FALLING * scaleAmount();
  updateCurAnimFrame(false, falls);
  if (!falls) return;
  body()->setAngle(0);
  body()->setAngularVelocity(0);
}

}  // namespace minigames
