#include "stage/physics/Joint.h"

#include "stage/physics/Space.h"
#include "stage/physics/Vectors.h"

namespace stage {

namespace {

bool givesWay(cpBody* body) { return cpBodyGetType(body) == CP_BODY_TYPE_DYNAMIC; }

}  // namespace

Joint::Joint(Body* a, Body* b, double greatestForce) : a_(a), b_(b), greatestForce_(greatestForce) {}

Joint::~Joint() {
  for (cpConstraint* constraint : constraints_) cpConstraintFree(constraint);
}

void Joint::update() {
  const bool together = space_ && a_->space() == space_ && b_->space() == space_;
  if (!together || !(givesWay(a_->body_) || givesWay(b_->body_))) return letGo();
  if (std::exchange(holds_, true)) return;
  for (cpConstraint* constraint : constraints_) cpSpaceAddConstraint(space_->space_, constraint);
}

void Joint::letGo() {
  if (!std::exchange(holds_, false)) return;
  for (cpConstraint* constraint : constraints_) cpSpaceRemoveConstraint(space_->space_, constraint);
}

void Joint::measure() {
  if (!holds_) return;
  for (cpConstraint* constraint : constraints_) impulse_ += cpConstraintGetImpulse(constraint);
}

bool Joint::breaks(double seconds) { return std::exchange(impulse_, 0) > greatestForce_ * seconds; }

WeldJoint::WeldJoint(Body* a, Body* b, Point anchorA, Point anchorB, double angle) : Joint(a, b) {
  tie(cpPivotJointNew2(inner(a), inner(b), vector(anchorA), vector(anchorB)));
  tie(cpGearJointNew(inner(a), inner(b), angle, 1));
}

DistanceJoint::DistanceJoint(Body* a, Body* b, Point anchorA, Point anchorB, double least, double most,
                             double greatestForce)
    : Joint(a, b, greatestForce) {
  tie(cpSlideJointNew(inner(a), inner(b), vector(anchorA), vector(anchorB), least, most));
}

}  // namespace stage
