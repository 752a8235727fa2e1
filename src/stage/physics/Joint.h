#pragma once

#include <vector>

#include "stage/physics/Body.h"

struct cpConstraint;

namespace stage {

// Ties two bodies together while a space holds it and both of them. Anchors lie on the bodies' own axes.
class Joint : public Tagged {
 public:
  Body* a() const { return a_; }
  Body* b() const { return b_; }
  Space* space() const { return space_; }

 protected:
  // It breaks when it has to use more than the greatest force.
  Joint(Body* a, Body* b, double greatestForce = std::numeric_limits<double>::infinity());
  ~Joint() override;

  static cpBody* inner(const Body* body) { return body->body_; }
  void tie(cpConstraint* constraint) { constraints_.push_back(constraint); }

 private:
  friend class Space;

  // Takes hold while both bodies are there and one of them can give way.
  void update();
  void letGo();
  // Adds what it did in a part of a step.
  void measure();
  bool breaks(double seconds);

  Ref<Body> a_;
  Ref<Body> b_;
  double greatestForce_;
  double impulse_ = 0;
  std::vector<cpConstraint*> constraints_;
  bool holds_ = false;
  Space* space_ = nullptr;
};

// Glues the bodies together at the anchors, b turned by `angle` against a.
class WeldJoint : public Joint {
 public:
  WeldJoint(Body* a, Body* b, Point anchorA, Point anchorB, double angle = 0);
};

// Keeps the distance of the anchors between two bounds.
class DistanceJoint : public Joint {
 public:
  DistanceJoint(Body* a, Body* b, Point anchorA, Point anchorB, double least, double most,
                double greatestForce = std::numeric_limits<double>::infinity());
};

}  // namespace stage
