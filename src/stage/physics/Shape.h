#pragma once

#include <optional>
#include <vector>

#include "stage/drawing/Geometry.h"
#include "stage/events/Ref.h"
#include "stage/physics/Material.h"

struct cpShape;
struct cpVect;

namespace stage {

class Body;

// One convex part of a body, in pixels from the body's origin; y grows downwards, angles clockwise in
// radians.
class Shape : public Object {
 public:
  static Ref<Shape> circle(double radius, Point centre = {});
  // Centred on the origin.
  static Ref<Shape> box(double width, double height);
  static Ref<Shape> rectangle(const Rectangle& area);
  static Ref<Shape> polygon(const std::vector<Point>& corners);
  // Fills an outline that may bend inwards, but not cross itself.
  static std::vector<Ref<Shape>> pieces(std::vector<Point> outline);

  // The centre of mass.
  Point centre() const;
  double mass() const;
  void move(Point by);
  void moveCentreTo(Point centre);
  // About its centre.
  void turn(double angle);

  const Material& material() const { return material_; }
  void setMaterial(const Material& material);
  // A sensor pushes nothing and only tells what it touches.
  bool isSensor() const { return sensor_; }
  void setSensor(bool sensor);
  const std::optional<Fluid>& fluid() const { return fluid_; }
  void setFluid(const Fluid& fluid);

  // Two shapes meet when the groups of each have a bit in the other's mask.
  void setGroups(std::uint32_t groups, std::uint32_t mask);

 private:
  friend class Body;
  friend class Space;
  friend struct Sunken;
  template <class T, class... Arguments>
  friend class Maker;

  explicit Shape(cpShape* shape);
  ~Shape() override;

  // The corners as they stand in the space; a circle has sixteen.
  std::vector<cpVect> outline() const;
  void transform(const Matrix& matrix);
  void passThrough();

  cpShape* shape_;
  Material material_;
  std::optional<Fluid> fluid_;
  bool sensor_ = false;
};

}  // namespace stage
