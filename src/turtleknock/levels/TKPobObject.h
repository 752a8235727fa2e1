#pragma once

#include "common/tools/objects/PobObject.h"

namespace turtleknock {

// One piece placed in a level: what it is, where its body starts, how large it is and how far it is turned,
// in degrees clockwise.
struct TKPobObject : common::PobObject {
  static constexpr const char* TURTLE_GREEN = "TurtleGreen";
  static constexpr const char* TURTLE_RED = "TurtleRed";
  static constexpr const char* TURTLE_BLUE = "TurtleBlue";
  static constexpr const char* BOMB = "Bomb";
  static constexpr const char* CRATE = "Crate";
  static constexpr const char* METAL_MED = "MetalMed";
  static constexpr const char* METAL_LARGE = "MetalLarge";
  static constexpr const char* METAL_CORNER = "MetalCorner";
  static constexpr const char* METAL_CIRCLE = "MetalCircle";
  static constexpr const char* METAL_SQUARE = "MetalSquare";
  static constexpr const char* WOOD_LARGE = "WoodLarge";
  static constexpr const char* WOOD_MED = "WoodMed";
  static constexpr const char* WOOD_SMALL = "WoodSmall";
  static constexpr const char* STONE_LARGE = "StoneLarge";
  static constexpr const char* STONE_MED = "StoneMed";
  static constexpr const char* STONE_SMALL = "StoneSmall";
  static constexpr const char* STONE_THIN = "StoneThin";
  static constexpr const char* GLASS_LARGE = "GlassLarge";
  static constexpr const char* GLASS_MED = "GlassMed";
  static constexpr const char* GLASS_SMALL = "GlassSmall";
  static constexpr const char* GLASS_THIN = "GlassThin";
  static constexpr const char* OIL_DRUM = "OilDrum";
  static constexpr const char* WHEEL = "Wheel";
  static constexpr const char* ELASTIC = "Elastic";
  static constexpr const char* RAFT = "Raft";
  // Only fired, never placed.
  static constexpr const char* CANNONBALL = "Cannonball";

  // The item type is one of the names above, or empty.
  TKPobObject(std::string_view itemType, double x, double y, double scale = 1, double rotation = 0)
      : PobObject{itemType, x, y, scale}, rotation(rotation) {}

  // Of the constant with that name, as levels write it; empty for any other name.
  static std::string_view itemTypeNamed(std::string_view constantName);

  double rotation;
};

}  // namespace turtleknock
