#pragma once

#include "arcade/game/QMGameRipper.h"

namespace blockstack {

// The keys of the game's pictures.
struct BlockStackSpriteConst {
  static constexpr const char* TURTLE = "BlockStack.Turtle";
  static constexpr const char* WATER = "BlockStack.Water";
  static constexpr const char* WATER2 = "BlockStack.Water2";
  static constexpr const char* BLOCK_U = "BlockStack.BlockU";
  static constexpr const char* BLOCK_SQUARE = "BlockStack.BlockSquare";
  static constexpr const char* BLOCK_RECT = "BlockStack.BlockRect";
  static constexpr const char* BLOCK_O = "BlockStack.BlockO";
  static constexpr const char* BLOCK_L = "BlockStack.BlockL";
  static constexpr const char* BLOCK_CR = "BlockStack.BlockCr";
  static constexpr const char* MINIMAP = "BlockStack.MiniMap";
  static constexpr const char* PENELOPE_BIRD = "BlockStack.ClassicBird";
  static constexpr const char* BACKGROUND_LARGE = "BlockStack.BackgroundLarge";

  // All that the scene shows.
  static void rip(arcade::QMGameRipper& ripper);
};

}  // namespace blockstack
