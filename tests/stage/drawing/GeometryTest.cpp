#include "stage/drawing/Geometry.h"

namespace stage {
namespace {

TEST(GeometryTest, RoundShapesHoldAllThatLiesInThem) {
  for (double radius = 1.1; radius < 60; radius += 0.7) {
    const ConvexShape circle = ConvexShape::circle({10.1, 20.3}, radius);
    const ConvexShape capsule = ConvexShape::rounded({10.1, 20.3, 200.7, 2 * radius}, 2 * radius, 2 * radius);
    for (const Point way : {Point{1, 1}, Point{-1, 1}, Point{1, -1}, Point{-1, -1}}) {
      const double reach = 0.7 * radius;
      EXPECT_TRUE(circle.contains({10.1 + way.x * reach, 20.3 + way.y * reach})) << radius;
      EXPECT_FALSE(circle.contains({10.1 + way.x * radius, 20.3 + way.y * radius})) << radius;
      EXPECT_TRUE(capsule.contains({110 + way.x * 50, 20.3 + radius + way.y * reach})) << radius;
    }
  }
}

}  // namespace
}  // namespace stage
