#pragma once

#include <vector>

#include "stage/physics/Shape.h"
#include "stage/physics/Tagged.h"

struct cpBody;
struct cpVect;

namespace stage {

class Space;

// A rigid thing made of shapes. It moves while a space holds it. Positions are pixels, y downwards; angles
// are radians, clockwise; velocities count by the second. What is no number is refused.
class Body : public Tagged {
 public:
  // A static one never moves by itself, a kinematic one only by its velocity, a dynamic one by all that acts
  // on it.
  enum class Type { STATIC, KINEMATIC, DYNAMIC };

  explicit Body(Type type = Type::DYNAMIC, Point position = {});

  Type type() const { return type_; }
  // Of its origin.
  Point position() const;
  void setPosition(Point position);
  double angle() const;
  void setAngle(double angle);
  Point velocity() const;
  void setVelocity(Point velocity);
  double angularVelocity() const;
  void setAngularVelocity(double velocity);

  // A dynamic body that may not move stays where it is put, and counts as dynamic in all else.
  bool allowMovement() const { return allowMovement_; }
  void setAllowMovement(bool allow);
  bool allowRotation() const { return allowRotation_; }
  void setAllowRotation(bool allow);

  // At the centre of mass, or at a point of the space. Only free dynamic bodies feel it.
  void applyImpulse(Point impulse);
  void applyImpulse(Point impulse, Point at);
  void applyAngularImpulse(double impulse);

  const std::vector<Ref<Shape>>& shapes() const { return shapes_; }
  void add(Shape* shape);
  // Removing what is not there does nothing.
  void remove(Shape* shape);
  void moveShapes(Point by);
  // Moves the shapes so that their centre of mass lies on the origin.
  void centreShapes();
  // Moves the origin to the centre of mass; the shapes stay where they are in the space.
  void centreOrigin();

  double mass() const { return mass_; }
  Point centreOfMass() const { return centre_; }
  // Between the axes of the space and the body's own.
  Point toBody(Point inSpace) const;
  Point toSpace(Point inBody) const;

  Space* space() const { return space_; }
  // Nothing has moved it for a while. Whatever touches or changes it wakes it.
  bool isSleeping() const;

 protected:
  ~Body() override;

 private:
  friend class Joint;
  friend class Shape;
  friend class Space;
  friend class Contacts;

  // What fluids do to it next.
  struct Soaking {
    Point lift;
    double torque = 0;
    double drag = 0;
  };

  static Body* of(const cpBody* body);
  static void updateVelocity(cpBody* body, cpVect gravity, double damping, double seconds);

  // Gathers what a fluid does to one of its shapes.
  void soak(const Shape& shape, const Shape& fluid, Point gravity);
  void enter(Space* space);
  void leave();
  void shapesChanged();
  void moved();

  cpBody* body_;
  Space* space_ = nullptr;
  std::uint64_t number_ = 0;
  Type type_;
  bool allowMovement_ = true;
  bool allowRotation_ = true;
  double mass_ = 0;
  Point centre_;
  Soaking soaking_;
  std::vector<Ref<Shape>> shapes_;
};

}  // namespace stage
