#pragma once

#include <array>

#include "arcade/game/QMGameManager.h"
#include "turtleknock/rules/TKSpriteConsts.h"

namespace turtleknock {

// From the back to the front.
enum class TKLayer {
  STATIC_BACKGROUND,
  MIDDLEGROUND,
  FOREGROUND,
  CLOUDS,
  WATER,
  SEAWEED,
  CANNONBALL,
  BOAT,
  POBS,
  WATER_OVERLAY,
  WATER_SURFACE,
  COUNT
};

// The layers of a round, and the pictures that go into them. Its game manager owns them.
class TurtleKnockLayers {
 public:
  // Of the pictures that all rounds share, those of the world, and those of the level.
  static constexpr const char* SHARED_RIPPER_KEY = "DefaultGameRipper";
  static constexpr const char* WORLD_SPECIFIC_RIPPER_KEY = "TurtleKnock.WorldSpecificRipperKey";
  static constexpr const char* LEVEL_SPECIFIC_RIPPER_KEY = "TurtleKnock.LevelSpecificRipperKey";

  // Makes them all.
  explicit TurtleKnockLayers(arcade::QMGameManager& game);

  arcade::QMGameLayer& operator[](TKLayer layer) const { return *layers_[static_cast<std::size_t>(layer)]; }

  static void rip(const TKSprite& sprite, const char* ripperKey, double scale = 1);
  // Rips a picture of the world and has it stand there.
  void showOfWorld(TKLayer layer, const TKSprite& sprite, double y = 0) const;

 private:
  std::array<stage::Ref<arcade::QMGameLayer>, static_cast<std::size_t>(TKLayer::COUNT)> layers_;
};

}  // namespace turtleknock
