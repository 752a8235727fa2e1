#include "koalalaunch/terrain/TerrainTools.h"

#include "common/RunningApp.h"

namespace koalalaunch {
namespace {

TEST(PointLineTest, HasAHeightEverywhereAndTakesNoPointBehindTheLast) {
  PointLine line;
  EXPECT_EQ(line.heightAtX(0), 0);
  for (const stage::Point& point : {stage::Point{0, 4}, {10, 8}, {10, 2}, {5, 50}, {20, 6}}) line.push(point);
  EXPECT_EQ(line.points().size(), 4u);
  EXPECT_EQ(line.width(), 20);
  EXPECT_EQ(line.height(), 8);
  struct {
    double x, y;
  } const heights[] = {{-1, 0}, {0, 4}, {5, 6}, {10, 8}, {15, 4}, {20, 6}, {21, 0}};
  for (const auto& each : heights) EXPECT_DOUBLE_EQ(line.heightAtX(each.x), each.y) << each.x;
}

class TerrainToolsTest : public common::RunningApp {};

TEST_F(TerrainToolsTest, AHillRisesBetweenItsEnds) {
  for (int round = 0; round < 20; ++round) {
    const PointLine hill = TerrainTools::generateFractalTerrainLine(1400, 4, 10, 2);
    const auto& points = hill.points();
    ASSERT_EQ(points.size(), 17u);
    EXPECT_EQ(hill.width(), 1400);
    EXPECT_GE(hill.height(), 5.75);
    EXPECT_LT(hill.height(), 34.5);
    EXPECT_EQ(points.front().y, hill.height());
    EXPECT_EQ(points.back().y, hill.height());
    for (std::size_t i = 1; i + 1 < points.size(); ++i) {
      EXPECT_EQ(points[i].x, 87.5 * i);
      EXPECT_LT(points[i].y, hill.height());
      EXPECT_GE(points[i].y, 0);
    }
  }
}

TEST_F(TerrainToolsTest, AHillWithoutChanceHasItsTopsBesideTheMiddle) {
  const PointLine hill = TerrainTools::generateFractalTerrainLine(1400, 4, 0, 2);
  EXPECT_DOUBLE_EQ(hill.height(), 5.75);
  for (const double top : {437.5, 962.5}) EXPECT_NEAR(hill.heightAtX(top), 0, 1e-9);
  EXPECT_NEAR(hill.heightAtX(700), 3.75, 1e-9);
  const PointLine raw = TerrainTools::generateFractalTerrainLine(1400, 4, 0, 2, false);
  EXPECT_EQ(raw.lastPoint().y, 0);
  EXPECT_NEAR(raw.heightAtX(700), -2, 1e-9);
}

}  // namespace
}  // namespace koalalaunch
