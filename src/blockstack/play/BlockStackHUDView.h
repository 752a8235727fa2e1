#pragma once

#include "arcade/play/HUDShell.h"
#include "blockstack/game/BlockStackEvents.h"

namespace blockstack {

// The lives that are left, and how high the towers are.
class BlockStackHUDView : public arcade::HUDShell {
 public:
  BlockStackHUDView() : HUDShell(ITEMS) {}

 private:
  using Hud = BlockStackHudEvents;

  static std::string metres(double height) { return stage::numberText(height) + "m"; }

  static constexpr double WIDTH = 100;
  static constexpr double FONT_SIZE = 24;
  static constexpr arcade::HUDItem ITEMS[] = {
      {Hud::UPDATE_LIVES_REMAINING, "Lives", ":", WIDTH, FONT_SIZE},
      {Hud::UPDATE_TOWER_ALL_TIME_HEIGHT, "All time", ":", WIDTH, FONT_SIZE, metres},
      {Hud::UPDATE_TOWER_BEST_HEIGHT, "Best", ":", WIDTH, FONT_SIZE, metres},
      {Hud::UPDATE_TOWER_CURRENT_HEIGHT, "Current", ":", WIDTH, FONT_SIZE, metres},
      {.key = Hud::UPDATE_NUMBER_BLOCKS}};
};

}  // namespace blockstack
