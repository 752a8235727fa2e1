#pragma once

namespace penpen {

// The sounds of the game, by their keys in the sound manager, and the names of those that can be held.
struct PenpenSounds {
  static constexpr const char* PICKUP = "SFX_Pickup";
  static constexpr const char* OBSTACLE = "SFX_Obstacle";
  static constexpr const char* JETPACK = "SFX_Jetpack";
  static constexpr const char* GAME_OVER = "SFX_GameOver";
  // Its plain name belongs to another game, and the sound manager keeps the first sound of a key.
  static constexpr const char* LEVEL_COMPLETE = "Penpen.SFX_LevelComplete";
  static constexpr const char* GAME_COMPLETE = "SFX_GameComplete";
  static constexpr const char* SLOWMO_ENTER = "SFX_SlowmoEnter";
  static constexpr const char* SLOWMO_EXIT = "SFX_SlowmoExit";
  static constexpr const char* SLOWMO_HEARTBEAT = "SFX_SlowmoHeartbeat";

  static constexpr const char* JETPACK_UID = "SFX_Jetpack_UID";
  static constexpr const char* BG_UID = "SFX_BG_UID";
  static constexpr const char* SLOWMO_ENTER_UID = "SFX_SLOWMO_ENTER_UID";
  static constexpr const char* SLOWMO_EXIT_UID = "SFX_SLOMO_EXIT_UID";
  static constexpr const char* SLOWMO_HEARTBEAT_UID = "SFX_SLOWMO_HEARTBEAT_UID";

  // Makes them known to the sound manager.
  static void addSFX();
  // One of PenpenConsts.
  static void playWorld(const char* world);
  // Holds all that would go on.
  static void pauseAll();
};

}  // namespace penpen
