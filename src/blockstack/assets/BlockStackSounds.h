#pragma once

namespace blockstack {

// The game's sounds.
struct BlockStackSounds {
  static constexpr const char* ICE_HIT = "SfxIceHit";
  static constexpr const char* METAL_HIT = "SfxMetalHit";
  static constexpr const char* ROCK_HIT = "SfxRockHit";
  static constexpr const char* RUBBER_HIT = "SfxRubberHit";
  static constexpr const char* STICKY_HIT = "SfxStickyHit";
  static constexpr const char* WOOD_HIT = "SfxWoodHit";

  static void precache();
  static void startAmbience();
  static void playSplash();
};

}  // namespace blockstack
