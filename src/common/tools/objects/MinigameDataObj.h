#pragma once

#include <string_view>

namespace common {

// One minigame of the table in MinigameConsts.
struct MinigameDataObj {
  int gameId;
  std::string_view questCardName;
};

}  // namespace common
