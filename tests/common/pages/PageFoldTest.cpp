/*
 * The tests check the geometry of a turning page without any display. A fold is given by the place
 * of the held corner, from which come one pose for the page's other side and one for the part that
 * is kept. The book's coordinates start at its upper left, with the spine at x = WIDTH and the
 * lower edge at y = HEIGHT.
 */
#include "common/pages/PageFold.h"

#include <numbers>

namespace common {
namespace {

using stage::Point;

constexpr double WIDTH = 550;
constexpr double HEIGHT = 500;
constexpr auto FORWARD = PageFold::Way::FORWARD;
constexpr auto BACK = PageFold::Way::BACK;

// Takes a point from a side's own coordinates to those of the book: first the turn about the
// side's origin, in degrees, then the shift.
Point posed(const PageFold::Pose& pose, Point own) {
  const double angle = pose.rotation * std::numbers::pi / 180;
  return {pose.place.x + own.x * std::cos(angle) - own.y * std::sin(angle),
          pose.place.y + own.x * std::sin(angle) + own.y * std::cos(angle)};
}

double distance(Point from, Point to) { return std::hypot(from.x - to.x, from.y - to.y); }

void expectNear(Point found, Point expected) {
  EXPECT_NEAR(found.x, expected.x, 1e-6);
  EXPECT_NEAR(found.y, expected.y, 1e-6);
}

TEST(PageFoldTest, HoldsTheCornerWithinReachOfThePaper) {
  const PageFold fold(FORWARD, WIDTH, HEIGHT);
  const double diagonal = std::hypot(WIDTH, HEIGHT);
  struct Case {
    Point pointer, corner;
  };
  // The corner stays within WIDTH of the spine's foot, so straight up it ends at 500 - 550 = -50.
  // It also stays within the page's diagonal of the spine's head, which limits it downwards.
  for (const Case& each : std::initializer_list<Case>{
           {{700, 300}, {700, 300}},
           {{WIDTH, -1000}, {WIDTH, HEIGHT - WIDTH}},
           {{5000, HEIGHT}, {2 * WIDTH, HEIGHT}},
           {{WIDTH, 5000}, {WIDTH, diagonal}},
           {{-900, HEIGHT + 1}, {0, HEIGHT}},
           {{3000, HEIGHT + 1}, {2 * WIDTH, HEIGHT}},
       })
    expectNear(fold.cornerHeldAt(each.pointer), each.corner);
}

// Folded paper: the other side lies on the corner, as the mirror image of the page behind the fold.
TEST(PageFoldTest, MirrorsThePageAcrossTheFold) {
  for (const auto way : {FORWARD, BACK}) {
    const PageFold fold(way, WIDTH, HEIGHT);
    // The gripped corner in the other side's own coordinates: its lower left one going forward,
    // its lower right one going back.
    const Point grip{way == BACK ? WIDTH : 0, HEIGHT};
    const Point outer{way == BACK ? 0 : 2 * WIDTH, HEIGHT};
    for (const Point corner : {Point{800, 400}, Point{300, 350}, Point{600, 560}, Point{WIDTH, HEIGHT}}) {
      expectNear(posed(fold.otherSide(corner), grip), corner);
      // The upper outer corner of the page and its other side lie equally far from every point of the fold.
      const Point head = posed(fold.otherSide(corner), {grip.x, 0});
      for (const double along : {-100.0, 0.0, 300.0}) {
        // The fold runs along the kept side's own vertical axis, so points with x = 0 lie on it.
        // Equal distances from there prove the mirror image.
        const Point edge = posed(fold.keptSide(corner), {0, along});
        EXPECT_NEAR(distance(edge, corner), distance(edge, outer), 1e-6);
        EXPECT_NEAR(distance(edge, head), distance(edge, {outer.x, 0}), 1e-6);
      }
      // What is kept lies on the spine's side.
      EXPECT_LT(distance(posed(fold.keptSide(corner), {-1, 0}), {WIDTH, 0}),
                distance(posed(fold.keptSide(corner), {1, 0}), {WIDTH, 0}));
    }
  }
}

TEST(PageFoldTest, LiesFlatAtBothEnds) {
  for (const auto way : {FORWARD, BACK}) {
    const PageFold fold(way, WIDTH, HEIGHT);
    for (const double x : {0.0, 2 * WIDTH}) {
      // A half turn counts as flat for the kept side, hence the remainder by 180.
      EXPECT_EQ(std::remainder(fold.keptSide({x, HEIGHT}).rotation, 180), 0);
      EXPECT_EQ(fold.otherSide({x, HEIGHT}).rotation, 0);
    }
  }
  expectNear(PageFold(FORWARD, WIDTH, HEIGHT).otherSide({0, HEIGHT}).place, {0, 0});
  expectNear(PageFold(BACK, WIDTH, HEIGHT).otherSide({2 * WIDTH, HEIGHT}).place, {WIDTH, 0});
}

TEST(PageFoldTest, GoesOnAlongBothAxes) {
  const PageFold fold(FORWARD, WIDTH, HEIGHT);
  // The way is the sum of both axes: 400 to the left edge and 200 down to the foot.
  EXPECT_EQ(fold.wayLeft({400, 300}, true), 600);
  // 60 of 600 is a tenth, so x goes on by 40 and y by 20.
  expectNear(fold.movedOn({400, 300}, true, 60), {360, 320});
  // Only 100 is left to 1100, yet the full step of 150 is taken.
  expectNear(fold.movedOn({1000, HEIGHT}, false, 150), {1150, HEIGHT});
  // With no way left the corner stays put, and nothing may be divided by zero.
  expectNear(fold.movedOn({0, HEIGHT}, true, 35), {0, HEIGHT});
}

}  // namespace
}  // namespace common
