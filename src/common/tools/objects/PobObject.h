/*
 * Describes a placed thing by its type name, its original place and a scale, and builds from type
 * and scale the key under which things share pictures. The place takes no part in the key, so two
 * things of one type and scale give the same key wherever they stand.
 */
#pragma once

#include <string>
#include <string_view>

#include "stage/values/Value.h"

namespace common {

// One thing placed in a level of the penpen game. Things of one key share their pictures.
struct PobObject {
  // The text of a name becomes the first part of key(). itemType is only a view, and these
  // literals last for the whole run, so copies of the object stay valid.
  static constexpr const char* RED_FISH = "RedFish";
  static constexpr const char* GOLD_FISH = "GoldFish";
  static constexpr const char* SILV_FISH = "SilvFish";
  static constexpr const char* FUEL = "Fuel";
  static constexpr const char* LIFE = "Life";
  static constexpr const char* SLOWMO = "Slowmo";
  static constexpr const char* MOUNT_OBST_01 = "MountObst01";
  static constexpr const char* MOUNT_OBST_02 = "MountObst02";
  static constexpr const char* CAVE_OBST_01 = "CaveObst01";
  static constexpr const char* CAVE_OBST_02 = "CaveObst02";
  static constexpr const char* WATER_OBST_01 = "WaterObst01";
  static constexpr const char* WATER_OBST_02 = "WaterObst02";
  static constexpr const char* START_PORTAL = "StartPortal";
  static constexpr const char* END_PORTAL = "EndPortal";

  // One of the names above.
  std::string_view itemType;
  double origX;
  double origY;
  double scale = 1;

  // Type "Fuel" at scale 2 gives "Fuel_" followed by the text of 2.
  std::string key() const { return std::string(itemType) + "_" + stage::numberText(scale); }
  std::string toString() const {
    return "[itemType: " + std::string(itemType) + ", origX: " + stage::numberText(origX) +
           ", origY: " + stage::numberText(origY) + ", key: " + key() + "]";
  }
};

}  // namespace common
