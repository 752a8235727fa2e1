#include "koalalaunch/game/FruitTarget.h"

namespace koalalaunch {

using stage::Body;
using stage::Shape;

namespace {

constexpr double RADIUS = 17;
constexpr stage::Point STALK{0, -15};
constexpr double LONGEST_STALK = 5;
constexpr double STRENGTH = 7500;
constexpr double ANCHOR_RADIUS = 2;

}  // namespace

FruitTarget::FruitTarget(const std::string& spriteKey, stage::Point place, double anchorOffset)
    : QMPhysicsEntity(spriteKey),
      anchor_(stage::make<Body>(Body::Type::STATIC, stage::Point{place.x, place.y + anchorOffset})) {
  body()->add(Shape::circle(RADIUS));
  setPlace(place.x, place.y);
  const auto hook = Shape::circle(ANCHOR_RADIUS);
  hook->setSensor(true);
  anchor_->add(hook);
  constraint_ =
      stage::make<stage::DistanceJoint>(body(), anchor_, STALK, stage::Point{}, 0, LONGEST_STALK, STRENGTH);
  constraint_->setEntity(this);
}

}  // namespace koalalaunch
