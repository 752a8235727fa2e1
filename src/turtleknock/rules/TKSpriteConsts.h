#pragma once

#include <string>
#include <vector>

namespace turtleknock {

// A picture of the game: its class in the library, and the key under which it is ripped.
struct TKSprite {
  std::string assetClass;
  std::string key;
};

// The pictures that each world has of its own.
struct TKWorldSprites {
  TKSprite staticScenery;
  TKSprite middleground;
  TKSprite foreground;
  double foregroundY;
  TKSprite water;
  TKSprite waterOverlay;
  TKSprite seaweed;
  std::vector<TKSprite> clouds;

  // Those of world 1, with an error, for any other number than 1 to 3.
  static TKWorldSprites of(int worldNum);
};

// The keys of the pictures that all worlds share.
struct TKSpriteConsts {
  static constexpr const char* WORLD_01_BTN = "TurtleKnock.World01Btn";
  static constexpr const char* WORLD_02_BTN = "TurtleKnock.World02Btn";
  static constexpr const char* WORLD_03_BTN = "TurtleKnock.World03Btn";
  static constexpr const char* LEVEL_SELECT_BTN = "TurtleKnock.LevelSelectBtn";
  static constexpr const char* WORLD_SELECT_PROGRESS_STAR = "TurtleKnock.WorldSelectProgressStar";
  static constexpr const char* LEVEL_SELECT_PROGRESS_STAR = "TurtleKnock.LevelSelectProgressStar";

  static constexpr const char* WATER_SURFACE = "TurtleKnock.WaterSurface";
  static constexpr const char* CANNON = "TurtleKnock.Cannon";
  static constexpr const char* CANNONBALL = "TurtleKnock.Cannonball";
  static constexpr const char* BOAT = "TurtleKnock.Boat";
  static constexpr const char* BOMB_EXPLOSION = "TurtleKnock.BombExplosion";
  static constexpr const char* WOOD_EXPLOSION = "TurtleKnock.WoodExplosion";
  static constexpr const char* GLASS_EXPLOSION = "TurtleKnock.GlassExplosion";
  static constexpr const char* POINTS_100 = "TurtleKnock.Points100";
  static constexpr const char* POINTS_150 = "TurtleKnock.Points150";
  static constexpr const char* POINTS_300 = "TurtleKnock.Points300";
  static constexpr const char* POINTS_600 = "TurtleKnock.Points600";
  static constexpr const char* POINTS_1000 = "TurtleKnock.Points1000";
};

}  // namespace turtleknock
