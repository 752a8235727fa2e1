#pragma once

#include "arcade/game/QMGameRipper.h"

namespace sheepbounce {

// The keys of the game's pictures and sounds.
struct SheepBounceAssets {
  static constexpr const char* ASSET_SHEEPBOUNCE_CHARACTER = "ASSET_SHEEPBOUNCE_SHEEP";
  static constexpr const char* ASSET_SHEEPBOUNCE_SHEEP_SHADOW = "ASSET_SHEEPBOUNCE_SHEEP_SHADOW";
  static constexpr const char* ASSET_SHEEPBOUNCE_BOUNCEPAD = "ASSET_SHEEPBOUNCE_BOUNCEPAD";
  static constexpr const char* ASSET_SHEEPBOUNCE_STAR_BLUE = "ASSET_SHEEPBOUNCE_STAR_BLUE";
  static constexpr const char* ASSET_SHEEPBOUNCE_STAR_RED = "ASSET_SHEEPBOUNCE_STAR_RED";
  static constexpr const char* ASSET_SHEEPBOUNCE_STAR_YELLOW = "ASSET_SHEEPBOUNCE_STAR_YELLOW";
  static constexpr const char* ASSET_SHEEPBOUNCE_STAR_GREEN = "ASSET_SHEEPBOUNCE_STAR_GREEN";
  static constexpr const char* ASSET_SHEEPBOUNCE_BOUNCER_ANGRY = "ASSET_SHEEPBOUNCE_BOUNCER_ANGRY";
  static constexpr const char* ASSET_SHEEPBOUNCE_GAME_BG = "ASSET_SHEEPBOUNCE_GAME_BG";
  static constexpr const char* ASSET_SHEEPBOUNCE_MULTISHEEP = "ASSET_SHEEPBOUNCE_MULTISHEEP";

  static constexpr const char* SFX_BOING = "SFX_BOING";
  static constexpr const char* SFX_GROUND_HIT = "SFX_GROUND_HIT";
  static constexpr const char* SFX_BUMPER = "SFX_BUMPER";
  static constexpr const char* SFX_BOUND_HIT = "SFX_BOUND_HIT";
  static constexpr const char* SFX_STAR_HIT = "SFX_STAR_HIT";
  static constexpr const char* SFX_MULTISHEEP = "SFX_MULTISHEEP";

  // With the chosen character, and a shadow of its width.
  static void ripSprites(arcade::QMGameRipper& ripper, const char* characterClass, double shadowScale);
  static void precacheSounds();
};

}  // namespace sheepbounce
