#include "penpen/pobs/PobKind.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "common/tools/objects/PobObject.h"

namespace penpen {
namespace {

using common::PobObject;

PobShape circle(double radius) { return {radius, {}}; }

PobShape box(double width, double height) {
  const double x = width / 2, y = height / 2;
  return {0, {{-x, -y}, {x, -y}, {x, y}, {-x, y}}};
}

// Its corners stand on an ellipse around (0, middle), the first one at its lowest or highest point.
PobShape triangle(double halfWidth, double halfHeight, double middle, bool pointsDown) {
  PobShape shape;
  for (int corner = 0; corner < 3; ++corner) {
    const double angle = std::numbers::pi * ((pointsDown ? 0.5 : -0.5) + corner * 2 / 3.0);
    shape.corners.push_back({halfWidth * std::cos(angle), halfHeight * std::sin(angle) + middle});
  }
  return shape;
}

}  // namespace

const std::vector<PobKind>& PobKind::all() {
  static constexpr bool OBSTACLE = true, BOBS = true;
  static const std::vector<PobKind> kinds = {
      {PobObject::RED_FISH, "RedFish", {3, 4}, {circle(18)}},
      {PobObject::GOLD_FISH, "GoldFish", {3, 4}, {circle(18)}},
      {PobObject::SILV_FISH, "SilverFish", {3, 4}, {circle(18)}},
      {PobObject::FUEL, "Fuel", {12, 2}, {box(40, 50)}},
      {PobObject::LIFE, "Life", {2, 2}, {circle(27)}},
      {PobObject::SLOWMO, "Slowmo", {10, 10}, {circle(20)}},
      {PobObject::MOUNT_OBST_01, "MountObst01", {0, 29}, {circle(70), triangle(70, 45, 95, true)}, OBSTACLE},
      {PobObject::MOUNT_OBST_02, "MountObst02", {10, 15}, {triangle(68, 70, 0, true)}, OBSTACLE},
      {PobObject::CAVE_OBST_01, "CaveObst01", {}, {circle(55)}, OBSTACLE},
      {PobObject::CAVE_OBST_02,
       "CaveObst02",
       {-15, -20},
       {triangle(40, 30, -15, false), triangle(40, 30, 15, true)},
       OBSTACLE},
      {PobObject::WATER_OBST_01, "WaterObst01", {}, {circle(40)}, OBSTACLE},
      {PobObject::WATER_OBST_02, "WaterObst02", {}, {circle(40)}, OBSTACLE, BOBS},
      {PobObject::START_PORTAL, "StartPortal", {}, {box(80, 650)}},
      {PobObject::END_PORTAL, "EndPortal", {}, {box(80, 650)}},
  };
  return kinds;
}

const PobKind* PobKind::find(std::string_view itemType) {
  const auto kind = std::ranges::find(all(), itemType, &PobKind::itemType);
  return kind == all().end() ? nullptr : &*kind;
}

}  // namespace penpen
