#include "stage/physics/Contacts.h"

#include <chipmunk/chipmunk_structs.h>

#include "stage/physics/Vectors.h"

namespace stage {

namespace {

// Slower than this surfaces stick to each other.
constexpr double SLIDING_SPEED = 5;

Shape& shapeOf(const cpShape* shape) { return *static_cast<Shape*>(cpShapeGetUserData(shape)); }

double rootOfProduct(double a, double b) { return std::sqrt(std::max(0.0, a * b)); }

double slidingSpeed(const cpArbiter* arbiter) {
  CP_ARBITER_GET_BODIES(arbiter, a, b);
  const cpVect at = cpArbiterGetPointA(arbiter, 0);
  const cpVect apart = cpvsub(cpBodyGetVelocityAtWorldPoint(a, at), cpBodyGetVelocityAtWorldPoint(b, at));
  return std::abs(cpvcross(apart, cpArbiterGetNormal(arbiter)));
}

// Slows the turning of a wheel that is pressed against something. The library's own call would keep it awake.
void slowRolling(const cpShape* shape, double friction, double push) {
  cpBody* body = cpShapeGetBody(shape);
  if (shape->klass->type != CP_CIRCLE_SHAPE || cpBodyGetType(body) != CP_BODY_TYPE_DYNAMIC) return;
  const double most = friction * push * cpCircleShapeGetRadius(shape) / cpBodyGetMoment(body);
  body->w -= std::clamp(body->w, -most, most);
}

}  // namespace

Contacts::Contacts(cpSpace* space) {
  cpCollisionHandler* handler = cpSpaceAddDefaultCollisionHandler(space);
  handler->beginFunc = &Contacts::begin;
  handler->preSolveFunc = &Contacts::prepare;
  handler->postSolveFunc = &Contacts::solved;
  handler->separateFunc = &Contacts::part;
  handler->userData = this;
}

std::vector<Contacts::Begun> Contacts::takeBegun() {
  std::vector<Begun> begun;
  for (const Key& key : std::exchange(begun_, {})) {
    const auto found = touches_.find(key);
    if (found == touches_.end()) continue;
    Touch& touch = found->second;
    touch.isNew = false;
    begun.push_back({std::get<Kind>(key), touch.contact});
  }
  for (auto entry = touches_.begin(); entry != touches_.end();) {
    Touch& touch = entry->second;
    const bool gone = touch.pairs == 0 && touch.parted;
    touch.parted = touch.pairs == 0;
    entry = gone ? touches_.erase(entry) : std::next(entry);
  }
  return begun;
}

void Contacts::forget(const Body* body) {
  std::erase_if(touches_, [body](const auto& entry) {
    return entry.second.contact.a == body || entry.second.contact.b == body;
  });
}

unsigned char Contacts::begin(cpArbiter* arbiter, cpSpace*, void* touches) {
  CP_ARBITER_GET_SHAPES(arbiter, shapeA, shapeB);
  const Shape& a = shapeOf(shapeA);
  const Shape& b = shapeOf(shapeB);
  Body* first = Body::of(cpShapeGetBody(shapeA));
  Body* second = Body::of(cpShapeGetBody(shapeB));
  if (second->number_ < first->number_) std::swap(first, second);

  const bool sensor = a.isSensor() || b.isSensor();
  const bool dynamic = first->type() == Body::Type::DYNAMIC || second->type() == Body::Type::DYNAMIC;
  cpArbiterSetUserData(arbiter, nullptr);
  if (!sensor && !dynamic) return cpTrue;

  const Kind kind = sensor ? Kind::SENSOR : a.fluid() || b.fluid() ? Kind::FLUID : Kind::COLLISION;
  const Key key{first->number_, second->number_, kind};
  auto& self = *static_cast<Contacts*>(touches);
  const auto [entry, isNew] = self.touches_.try_emplace(key);
  Touch& touch = entry->second;
  ++touch.pairs;
  cpArbiterSetUserData(arbiter, &touch);
  if (!isNew) return cpTrue;
  touch.contact = {first, second, point(cpArbiterGetPointA(arbiter, 0)), {}};
  self.begun_.push_back(key);
  return cpTrue;
}

unsigned char Contacts::prepare(cpArbiter* arbiter, cpSpace* space, void*) {
  CP_ARBITER_GET_SHAPES(arbiter, shapeA, shapeB);
  const Shape& a = shapeOf(shapeA);
  const Shape& b = shapeOf(shapeB);
  if (a.isSensor() || b.isSensor()) return cpTrue;
  if (a.fluid() || b.fluid()) {
    const Point gravity = point(cpSpaceGetGravity(space));
    if (!b.fluid()) Body::of(cpShapeGetBody(shapeB))->soak(b, a, gravity);
    if (!a.fluid()) Body::of(cpShapeGetBody(shapeA))->soak(a, b, gravity);
    return cpTrue;
  }
  const Material& one = a.material();
  const Material& other = b.material();
  cpArbiterSetRestitution(arbiter, std::clamp((one.elasticity + other.elasticity) / 2, 0.0, 1.0));
  cpArbiterSetFriction(arbiter, slidingSpeed(arbiter) < SLIDING_SPEED
                                    ? rootOfProduct(one.staticFriction, other.staticFriction)
                                    : rootOfProduct(one.dynamicFriction, other.dynamicFriction));
  return cpTrue;
}

void Contacts::solved(cpArbiter* arbiter, cpSpace*, void*) {
  CP_ARBITER_GET_SHAPES(arbiter, shapeA, shapeB);
  const cpVect impulse = cpArbiterTotalImpulse(arbiter);
  const double friction =
      rootOfProduct(shapeOf(shapeA).material().rollingFriction, shapeOf(shapeB).material().rollingFriction);
  const double push = std::abs(cpvdot(impulse, cpArbiterGetNormal(arbiter)));
  slowRolling(shapeA, friction, push);
  slowRolling(shapeB, friction, push);

  auto* touch = static_cast<Touch*>(cpArbiterGetUserData(arbiter));
  if (!touch || !touch->isNew) return;
  const double side = Body::of(cpShapeGetBody(shapeA)) == touch->contact.a ? 1 : -1;
  touch->contact.impulse.x += side * impulse.x;
  touch->contact.impulse.y += side * impulse.y;
}

void Contacts::part(cpArbiter* arbiter, cpSpace*, void*) {
  if (auto* touch = static_cast<Touch*>(cpArbiterGetUserData(arbiter))) --touch->pairs;
}

}  // namespace stage
