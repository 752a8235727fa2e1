#include "turtleknock/pieces/TKPobKind.h"

#include <algorithm>
#include <numbers>

#include "turtleknock/levels/TKPobObject.h"
#include "turtleknock/rules/TurtleKnockGameRules.h"

namespace turtleknock {

namespace {

using P = TKPobObject;
using Rules = TurtleKnockGameRules;
using Shapes = TKPobKind::Shapes;
using stage::Material;
using stage::Shape;
using Break = TKStuff::Break;

constexpr auto DYNAMIC = stage::Body::Type::DYNAMIC;
constexpr auto KINEMATIC = stage::Body::Type::KINEMATIC;

constexpr Material CRATE_MATERIAL{0.4, 0.2, 0.38, 0.4, 0.005};

constexpr TKStuff TURTLE{{0.4, 0.6, 0.55, 0.7, 0.002}, DYNAMIC, 300};
constexpr TKStuff BOMB{CRATE_MATERIAL, DYNAMIC, 600, 1, Break::BOMB};
constexpr TKStuff CRATE{CRATE_MATERIAL, DYNAMIC, 1500, 3, Break::WOOD};
constexpr TKStuff WOOD{Material::wood(), DYNAMIC, 2000, 3, Break::WOOD};
constexpr TKStuff STONE{{0.2, 0.57, 0.74, 3, 0.001}};
constexpr TKStuff GLASS{Material::glass(), DYNAMIC, 1000, 2, Break::GLASS};
constexpr TKStuff METAL{Material::steel(), KINEMATIC};
constexpr TKStuff DRUM{{0.2, 0.57, 0.74, 0.05, 0.001}};
// But for its plank.
constexpr TKStuff RAFT = DRUM;
constexpr TKStuff ELASTIC{{4, 1, 1.4, 1.5, 0.1}, KINEMATIC};
constexpr TKStuff CANNONBALL{{0.1, 0.57, 0.74, 1.3, 0.001}};

auto box(double width, double height) {
  return [=](double scale) { return Shapes{Shape::box(width * scale, height * scale)}; };
}

auto circle(double radius) {
  return [=](double scale) { return Shapes{Shape::circle(radius * scale)}; };
}

Shapes corner(double scale) {
  return {Shape::polygon(
      {{-21 * scale, -21 * scale}, {0, -21 * scale}, {20 * scale, -2 * scale}, {20 * scale, 19 * scale}})};
}

// A shell on two feet.
Shapes turtle(double scale) {
  Shapes shapes{Shape::circle(20 * scale)};
  for (const double side : {-1, 1}) {
    shapes.push_back(Shape::box(24 * scale, 3 * scale));
    shapes.back()->turn(side * std::numbers::pi / 4);
    shapes.back()->moveCentreTo({side * 10, 10});
  }
  return shapes;
}

// Two drums under a plank.
Shapes raft(double scale) {
  return {Shape::circle(26.5 * scale, {-110, 5}), Shape::circle(26.5 * scale, {100, 5}),
          Shape::rectangle({-133, -30, 260 * scale, 14 * scale})};
}

// Heavier than its size, for it is two balls in one place.
Shapes cannonball(double) { return {Shape::circle(7), Shape::circle(7)}; }

const std::vector<TKPobKind>& kinds() {
  static const std::vector<TKPobKind> kinds = {
      {P::TURTLE_GREEN, TURTLE, turtle, Rules::POINTS_WET_TURTLE},
      {P::TURTLE_RED, TURTLE, turtle, Rules::POINTS_WET_TURTLE},
      {P::TURTLE_BLUE, TURTLE, turtle, Rules::POINTS_WET_TURTLE},
      {P::BOMB, BOMB, box(63, 63)},
      {P::CRATE, CRATE, box(63, 63), Rules::POINTS_WET_CRATE},
      {P::METAL_MED, METAL, box(53, 15)},
      {P::METAL_LARGE, METAL, box(105, 15)},
      {P::METAL_CORNER, METAL, corner},
      {P::METAL_CIRCLE, METAL, circle(15)},
      {P::METAL_SQUARE, METAL, box(22, 22)},
      {P::WOOD_LARGE, WOOD, box(260, 14), Rules::POINTS_WET_WOOD_LARGE},
      {P::WOOD_MED, WOOD, box(71, 13), Rules::POINTS_WET_WOOD_MED},
      {P::WOOD_SMALL, WOOD, box(52, 13), Rules::POINTS_WET_WOOD_SMALL},
      {P::STONE_LARGE, STONE, box(70, 35), Rules::POINTS_WET_STONE_LARGE},
      {P::STONE_MED, STONE, box(33, 33), Rules::POINTS_WET_STONE_MED},
      {P::STONE_SMALL, STONE, box(16, 16), Rules::POINTS_WET_STONE_SMALL},
      {P::STONE_THIN, STONE, box(70, 17), Rules::POINTS_WET_STONE_THIN},
      {P::GLASS_LARGE, GLASS, box(70, 35), Rules::POINTS_WET_GLASS_LARGE},
      {P::GLASS_MED, GLASS, box(33, 33), Rules::POINTS_WET_GLASS_MED},
      {P::GLASS_SMALL, GLASS, box(16, 16), Rules::POINTS_WET_GLASS_SMALL},
      {P::GLASS_THIN, GLASS, box(70, 17), Rules::POINTS_WET_GLASS_THIN},
      {P::OIL_DRUM, DRUM, circle(26.5), Rules::POINTS_WET_OIL_DRUM},
      {P::WHEEL, STONE, circle(26.5), Rules::POINTS_WET_WHEEL},
      {P::ELASTIC, ELASTIC, box(104, 14)},
      {P::RAFT, RAFT, raft, 0, {-5, 1}},
      {P::CANNONBALL, CANNONBALL, cannonball},
  };
  return kinds;
}

}  // namespace

Shapes TKPobKind::makeShapes(double scale) const {
  Shapes shapes = outline(scale);
  for (const auto& shape : shapes) shape->setMaterial(stuff.material);
  if (&stuff == &RAFT) shapes.back()->setMaterial(Material::wood());
  return shapes;
}

const TKPobKind* TKPobKind::find(std::string_view itemType) {
  const auto kind = std::ranges::find(kinds(), itemType, &TKPobKind::itemType);
  return kind == kinds().end() ? nullptr : &*kind;
}

bool TKPobKind::isTurtle(std::string_view itemType) {
  const TKPobKind* kind = find(itemType);
  return kind && &kind->stuff == &TURTLE;
}

}  // namespace turtleknock
