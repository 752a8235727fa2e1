#pragma once

#include <string_view>
#include <vector>

#include "common/tools/objects/MinigameDataObj.h"

namespace common {

// The minigames that the prize wheel can lead to.
struct MinigameConsts {
  // ID_RANDOM_GAME stands for any one of them.
  static constexpr int ID_RANDOM_GAME = 0;
  static constexpr int ID_BREAKOUT_PENGUIN = 1;
  static constexpr int ID_TREASURE_CRAB = 2;
  static constexpr int ID_WHACK_A_PIRATE = 3;

  static const std::vector<MinigameDataObj> GAME_OBJS_ARRAY;

  // ID_RANDOM_GAME, with a report, for a name that no minigame has.
  static int retrieveGameIdFromName(std::string_view questCardName);
};

}  // namespace common
