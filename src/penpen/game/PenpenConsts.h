#pragma once

namespace penpen {

// The worlds through which the penguin flies.
struct PenpenConsts {
  static constexpr const char* WORLD_MOUNTAIN = "WorldMountain";
  static constexpr const char* WORLD_UNDERWATER = "WorldUnderwater";
  static constexpr const char* WORLD_CAVE = "WorldCave";
};

// What the game tells its HUD.
struct HUDConsts {
  static constexpr const char* POINTS = "points";
  static constexpr const char* FUEL = "fuel";
  static constexpr const char* LIVES = "lives";
};

}  // namespace penpen
