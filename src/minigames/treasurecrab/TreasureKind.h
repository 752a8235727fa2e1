#pragma once

#include <string_view>

#include "minigames/shell/Chances.h"

namespace minigames {

// What can fall into the crab's basket.
struct TreasureKind {
  static constexpr const char* TYPE_SILVER_COIN = "typeSilverCoin";
  static constexpr const char* TYPE_GOLD_COIN = "typeGoldCoin";
  static constexpr const char* TYPE_GEM_RED = "typeGemRed";
  static constexpr const char* TYPE_GEM_BLUE = "typeGemBlue";
  static constexpr const char* TYPE_GEM_GREEN = "typeGemGreen";
  static constexpr const char* TYPE_GEM_ORANGE = "typeGemOrange";
  static constexpr const char* TYPE_GEM_PURPLE = "typeGemPurple";
  static constexpr const char* TYPE_GEM_SAPHIRE = "typeGemSaphire";
  static constexpr const char* TYPE_GEM_DIAMOND = "typeGemDiamond";
  static constexpr const char* TYPE_BOMB = "typeBomb";
  static constexpr const char* TYPE_STALACTITE = "typeStalactite";
  static constexpr const char* TYPE_ROCK = "typeRock";
  static constexpr const char* TYPE_BOULDER = "typeBoulder";
  static constexpr const char* TYPE_CUP = "typeCup";
  static constexpr const char* TYPE_NECKLACE = "typeNecklace";

  const char* name;
  int points;
  // In lives; what does none is treasure.
  int damage;
  const char* sound;

  // How likely each kind is at the start of a game.
  static Chances chances();
  static const TreasureKind& of(std::string_view name);
  // Its picture in the clip of them all.
  int frame() const;
};

}  // namespace minigames
