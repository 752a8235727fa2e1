#pragma once

#include "turtleknock/pieces/TKPobKind.h"

namespace turtleknock {

// All sounds of a round.
struct TurtleKnockSounds {
  // Makes them known to the sound manager.
  static void precache();

  // Gulls and waves, each once after a while.
  static void playBackground();
  static void pauseBackground();

  static void playShot();
  static void playSplash(std::string_view itemType);
  // A hit that leaves its mark; silent for what can't break.
  static void playDamage(TKStuff::Break breaks, double volume);
  static void playBreaking(TKStuff::Break breaks);
  static void playBonus();
  static void playLevelComplete();
};

}  // namespace turtleknock
