/*
 * Checks the arithmetic of bodies and shapes on their own, without a space or time steps. Most
 * expected values are worked out by hand from mass, centre of mass and a quarter turn. The last
 * test cuts a bent outline into pieces and compares their total area with that of the outline.
 */
#include "stage/physics/Body.h"

namespace stage {
namespace {

// A coordinate that is not a number fails the match too, since the comparison is then false.
MATCHER_P(Near, point, "") { return std::hypot(arg.x - point.x, arg.y - point.y) < 0.01; }

TEST(BodyTest, WeighsItsShapes) {
  auto body = make<Body>();
  EXPECT_EQ(body->mass(), 0);
  body->add(Shape::rectangle({0, 0, 30, 30}));
  auto heavy = Shape::rectangle({30, 0, 30, 30});
  // The fourth value is the density: 900 square pixels weigh 0.9 at the default and 2.7 here. The
  // common centre is (15 * 0.9 + 45 * 2.7) / 3.6 = 37.5.
  heavy->setMaterial({0, 1, 2, 3, 0});
  body->add(heavy);
  EXPECT_NEAR(body->mass(), 0.9 + 2.7, 1e-9);
  EXPECT_THAT(body->centreOfMass(), Near(Point{37.5, 15}));
  body->remove(heavy);
  EXPECT_THAT(body->centreOfMass(), Near(Point{15, 15}));
}

TEST(BodyTest, CentresItsShapesOrItsOrigin) {
  auto body = make<Body>(Body::Type::STATIC, Point{-150, 593});
  body->setAngle(std::numbers::pi / 2);
  body->add(Shape::rectangle({0, 0, 40, 20}));
  body->centreOrigin();
  // The shape's centre (20, 10) turns by 90 degrees into (-10, 20), and the origin moves there.
  EXPECT_THAT(body->position(), Near(Point{-160, 613}));
  EXPECT_THAT(body->centreOfMass(), Near(Point{0, 0}));
  body->moveShapes({5, 5});
  body->centreShapes();
  EXPECT_THAT(body->position(), Near(Point{-160, 613}));
  EXPECT_THAT(body->centreOfMass(), Near(Point{0, 0}));
  EXPECT_THAT(body->toSpace({20, 0}), Near(Point{-160, 633}));
  EXPECT_THAT(body->toBody({-160, 633}), Near(Point{20, 0}));
}

TEST(BodyTest, TurnsAboutItsOriginAndAShapeAboutItsCentre) {
  auto body = make<Body>(Body::Type::DYNAMIC, Point{10, 10});
  auto flipper = Shape::box(24, 3);
  flipper->turn(std::numbers::pi / 4);
  flipper->moveCentreTo({10, 10});
  body->add(flipper);
  body->setAngle(std::numbers::pi / 2);
  EXPECT_THAT(body->position(), Near(Point{10, 10}));
  // The centre (10, 10) turns into (-10, 10), to which the position is added.
  EXPECT_THAT(body->toSpace(flipper->centre()), Near(Point{0, 20}));
}

TEST(BodyTest, RefusesWhatIsNoNumber) {
  const double none = std::nan("");
  auto body = make<Body>(Body::Type::DYNAMIC, Point{1, 2});
  body->add(Shape::circle(5));
  body->setPosition({none, 0});
  body->setAngle(none);
  body->setVelocity({0, none});
  body->applyImpulse({none, none});
  body->applyAngularImpulse(none);
  EXPECT_EQ(body->position(), (Point{1, 2}));
  // One value that is not a number would spoil the whole sum, so a single comparison covers the
  // three.
  EXPECT_EQ(body->angle() + body->angularVelocity() + body->velocity().y, 0);
}

double areaOf(const std::vector<Ref<Shape>>& shapes) {
  double mass = 0;
  for (const auto& shape : shapes) mass += shape->mass();
  return mass * Material::AREA_UNIT;
}

TEST(ShapeTest, PiecesFillABentOutlineInEitherDirection) {
  const std::vector<Point> cliff = {{0, 0},     {323, 0},   {323, 588}, {277, 518}, {270, 453},
                                    {249, 421}, {198, 312}, {181, 274}, {167, 265}, {145, 171},
                                    {152, 106}, {135, 61},  {86, 29},   {0, 0}};
  double area = 0;
  // The outline repeats its first point at the end, so the sum over neighbours closes by itself.
  for (std::size_t i = 0; i + 1 < cliff.size(); ++i)
    area += (cliff[i].x * cliff[i + 1].y - cliff[i].y * cliff[i + 1].x) / 2;
  EXPECT_NEAR(areaOf(Shape::pieces(cliff)), area, area / 1000);
  EXPECT_NEAR(areaOf(Shape::pieces({cliff.rbegin(), cliff.rend()})), area, area / 1000);
  EXPECT_EQ(Shape::pieces({{0, 0}, {10, 0}, {10, 10}}).size(), 1u);
}

}  // namespace
}  // namespace stage
