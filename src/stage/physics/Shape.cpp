#include "stage/physics/Shape.h"

#include <chipmunk/chipmunk_structs.h>
#include <chipmunk/chipmunk_unsafe.h>
extern "C" {
#include <chipmunk/cpPolyline.h>
}

#include <numbers>

#include "stage/physics/Body.h"
#include "stage/physics/Vectors.h"

namespace stage {

namespace {

constexpr int CIRCLE_CORNERS = 16;
// How far the pieces of an outline may leave it, and the smallest piece that is worth a shape.
constexpr double OUTLINE_TOLERANCE = 0.01;
constexpr double SMALLEST_PIECE = 1;

std::vector<cpVect> vectors(const std::vector<Point>& points) {
  std::vector<cpVect> vectors;
  for (const Point& point : points) vectors.push_back(vector(point));
  return vectors;
}

bool isCircle(const cpShape* shape) { return shape->klass->type == CP_CIRCLE_SHAPE; }

double areaOf(const std::vector<cpVect>& corners) {
  return cpAreaForPoly(static_cast<int>(corners.size()), corners.data(), 0);
}

}  // namespace

Ref<Shape> Shape::circle(double radius, Point centre) {
  return make<Shape>(cpCircleShapeNew(nullptr, radius, vector(centre)));
}

Ref<Shape> Shape::box(double width, double height) {
  return rectangle({-width / 2, -height / 2, width, height});
}

Ref<Shape> Shape::rectangle(const Rectangle& area) { return polygon(ConvexShape::rectangle(area).points); }

Ref<Shape> Shape::polygon(const std::vector<Point>& corners) {
  const auto points = vectors(corners);
  return make<Shape>(
      cpPolyShapeNew(nullptr, static_cast<int>(points.size()), points.data(), cpTransformIdentity, 0));
}

std::vector<Ref<Shape>> Shape::pieces(std::vector<Point> outline) {
  if (outline.empty()) return {};
  if (outline.front() != outline.back()) outline.push_back(outline.front());
  auto corners = vectors(outline);
  if (areaOf(corners) < 0) std::reverse(corners.begin(), corners.end());

  const std::size_t size = corners.size() * sizeof(cpVect);
  const std::unique_ptr<void, decltype(&std::free)> memory(std::malloc(sizeof(cpPolyline) + size),
                                                           &std::free);
  auto* line = static_cast<cpPolyline*>(memory.get());
  line->count = line->capacity = static_cast<int>(corners.size());
  std::copy(corners.begin(), corners.end(), line->verts);
  cpPolylineSet* set = cpPolylineConvexDecomposition(line, OUTLINE_TOLERANCE);

  std::vector<Ref<Shape>> pieces;
  for (int i = 0; i < set->count; ++i) {
    const cpPolyline& piece = *set->lines[i];
    const std::vector<cpVect> hull(piece.verts, piece.verts + piece.count - 1);
    if (areaOf(hull) < SMALLEST_PIECE) continue;
    pieces.push_back(make<Shape>(
        cpPolyShapeNew(nullptr, static_cast<int>(hull.size()), hull.data(), cpTransformIdentity, 0)));
  }
  cpPolylineSetFree(set, cpTrue);
  return pieces;
}

Shape::Shape(cpShape* shape) : shape_(shape) {
  cpShapeSetUserData(shape_, this);
  setMaterial({});
}

Shape::~Shape() { cpShapeFree(shape_); }

Point Shape::centre() const { return point(cpShapeGetCenterOfGravity(shape_)); }

double Shape::mass() const { return cpShapeGetMass(shape_); }

void Shape::move(Point by) { transform({1, 0, 0, 1, by.x, by.y}); }

void Shape::moveCentreTo(Point to) {
  const Point from = centre();
  move({to.x - from.x, to.y - from.y});
}

void Shape::turn(double angle) {
  const Point about = centre();
  Matrix matrix;
  matrix.translate(-about.x, -about.y);
  matrix.rotate(angle);
  matrix.translate(about.x, about.y);
  transform(matrix);
}

void Shape::transform(const Matrix& matrix) {
  const auto moved = [&matrix](cpVect corner) { return vector(matrix.apply(point(corner))); };
  if (isCircle(shape_)) {
    cpCircleShapeSetOffset(shape_, moved(cpCircleShapeGetOffset(shape_)));
  } else {
    std::vector<cpVect> corners;
    for (int i = 0; i < cpPolyShapeGetCount(shape_); ++i)
      corners.push_back(moved(cpPolyShapeGetVert(shape_, i)));
    cpPolyShapeSetVerts(shape_, static_cast<int>(corners.size()), corners.data(), cpTransformIdentity);
  }
  if (Body* body = Body::of(cpShapeGetBody(shape_))) body->shapesChanged();
}

void Shape::setMaterial(const Material& material) {
  material_ = material;
  cpShapeSetDensity(shape_, material.density / Material::AREA_UNIT);
  if (Body* body = Body::of(cpShapeGetBody(shape_))) body->shapesChanged();
}

void Shape::setSensor(bool sensor) {
  sensor_ = sensor;
  passThrough();
}

void Shape::setFluid(const Fluid& fluid) {
  fluid_ = fluid;
  passThrough();
}

void Shape::passThrough() { cpShapeSetSensor(shape_, sensor_ || fluid_); }

void Shape::setGroups(std::uint32_t groups, std::uint32_t mask) {
  cpShapeSetFilter(shape_, {cpShapeGetFilter(shape_).group, groups, mask});
}

std::vector<cpVect> Shape::outline() const {
  std::vector<cpVect> corners;
  if (isCircle(shape_)) {
    const cpVect radius = cpv(cpCircleShapeGetRadius(shape_), 0);
    for (int i = 0; i < CIRCLE_CORNERS; ++i)
      corners.push_back(cpvadd(cpCircleShapeGetOffset(shape_),
                               cpvrotate(radius, cpvforangle(i * 2 * std::numbers::pi / CIRCLE_CORNERS))));
  } else {
    for (int i = 0; i < cpPolyShapeGetCount(shape_); ++i) corners.push_back(cpPolyShapeGetVert(shape_, i));
  }
  for (cpVect& corner : corners) corner = cpBodyLocalToWorld(cpShapeGetBody(shape_), corner);
  return corners;
}

}  // namespace stage
