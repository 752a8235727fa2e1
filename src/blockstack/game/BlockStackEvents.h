#pragma once

namespace blockstack {

// What the game tells its HUD; heights are in metres.
struct BlockStackHudEvents {
  static constexpr const char* UPDATE_LIVES_REMAINING = "UpdateLivesRemaining";
  static constexpr const char* UPDATE_TOWER_CURRENT_HEIGHT = "UpdateTowerCurrentHeight";
  static constexpr const char* UPDATE_TOWER_BEST_HEIGHT = "UpdateTowerBestHeight";
  static constexpr const char* UPDATE_TOWER_ALL_TIME_HEIGHT = "UpdateTowerAllTimeHeight";
  static constexpr const char* UPDATE_NUMBER_BLOCKS = "UpdateNumberBlocks";
};

// Between the game and the bar over it.
struct BlockStackUIEvents {
  static constexpr const char* POWERUP_RECHARGE_PROGRESS = "PowerupRechargeProgress";  // from 0 to 1
  static constexpr const char* DROP_BUTTON_CLICK = "DropButtonClick";
  static constexpr const char* ROTATE_BUTTON_CLICK = "RotateButtonClick";
  static constexpr const char* POWERUP_BUTTON_CLICK = "PowerupButtonClick";
};

}  // namespace blockstack
