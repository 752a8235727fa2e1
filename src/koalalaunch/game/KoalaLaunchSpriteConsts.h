/*
 * Holds the string keys of the game's pictures, which share one prefix. KoalaSling, for one, hands
 * SLING to its base class and measures its maximum length on the last frame found under that key,
 * so the key also affects play.
 */
#pragma once

namespace koalalaunch {

// The keys of the game's pictures.
struct KoalaLaunchSpriteConsts {
  static constexpr const char* BACKGROUND = "KoalaLaunch.Background";
  static constexpr const char* KOALA = "KoalaLaunch.Koala";
  static constexpr const char* ORANGE = "KoalaLaunch.Orange";
  static constexpr const char* RED = "KoalaLaunch.Red";
  static constexpr const char* PURPLE = "KoalaLaunch.Purple";
  static constexpr const char* GREEN = "KoalaLaunch.Green";
  static constexpr const char* TREE = "KoalaLaunch.Tree";
  static constexpr const char* SHOOTER = "KoalaLaunch.Shooter";
  static constexpr const char* SLING = "KoalaLaunch.Sling";
  static constexpr const char* EXPLOSION = "KoalaLaunch.Explosion";
  static constexpr const char* TERRAIN = "KoalaLaunch.Terrain";
};

}  // namespace koalalaunch
