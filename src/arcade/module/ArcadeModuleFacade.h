#pragma once

#include "arcade/records/ArcadeLeaderboardProxy.h"
#include "common/frame/QMModuleFacade.h"

namespace arcade {

// Base of the core of an arcade game. A game adds its own start-up notification and command.
class ArcadeModuleFacade : public common::QMModuleFacade {
 public:
  static constexpr const char* STARTUP_DATA_RECEIVED = "ArcadeModuleFacade.startupDataReceived";
  static constexpr const char* INTRO_FINISHED = "ArcadeModuleFacade.introFinished";
  static constexpr const char* LOAD_MAIN_MENU_VIEW = "ArcadeModuleFacade.loadMainMenuView";
  static constexpr const char* LOAD_HIGH_SCORE_VIEW = "ArcadeModuleFacade.loadHighScoreView";
  static constexpr const char* LOAD_INSTRUCTIONS_VIEW = "ArcadeModuleFacade.loadInstructionsView";
  static constexpr const char* LOAD_SECRET_CODE_VIEW = "ArcadeModuleFacade.loadSecretCodeView";
  static constexpr const char* LOAD_LEVEL_SELECT_VIEW = "ArcadeModuleFacade.loadLevelSelectView";

  // Play and Replay: both ask for the price first.
  static constexpr const char* CHECK_IF_ENOUGH_CREDITS = "ArcadeModuleFacade.checkIfEnoughCredits";
  static constexpr const char* RESTART_GAME = "ArcadeModuleFacade.restartGame";
  static constexpr const char* SAVE_HIGH_SCORE_FOR_LEADERBOARD =
      "ArcadeModuleFacade.saveHighScoreForLeaderboard";  // the score
  static constexpr const char* LEADERBOARD_LOADED = ArcadeLeaderboardProxy::LEADERBOARD_LOADED;
  // Saves the record of that key, or the game's own without a key.
  static constexpr const char* SAVE_RECORD = "ArcadeModuleFacade.saveRecord";

  // The menu bar tells the screen below it, which locks its own button there.
  static constexpr const char* MENU_UI_MEDIATOR_REGISTERED = "ArcadeModuleFacade.menuUIMediatorRegistered";
  static constexpr const char* MENU_UI_BACK_BTN_CLICKED = "ArcadeModuleFacade.menuUIBackBtnClicked";
  static constexpr const char* MENU_UI_LOCK_HIGH_SCORE_BTN = "ArcadeModuleFacade.menuUILockHighScoreBtn";
  static constexpr const char* MENU_UI_LOCK_INSTRUCTIONS_BTN = "ArcadeModuleFacade.menuUILockInstructionsBtn";
  static constexpr const char* MENU_UI_LOCK_SECRET_CODE_BTN = "ArcadeModuleFacade.menuUILockSecretCodeBtn";
  static constexpr const char* MENU_UI_LOCK_LEVEL_SELECT_BTN = "ArcadeModuleFacade.menuUILockLevelSelectBtn";

  // Between a game, its HUD and its bar.
  static constexpr const char* HUD_MEDIATOR_REGISTERED = "ArcadeModuleFacade.hudMediatorRegistered";
  static constexpr const char* UPDATE_HUD = "ArcadeModuleFacade.updateHUD";         // record of values
  static constexpr const char* UPDATE_UI = "ArcadeModuleFacade.updateUI";           // record of values
  static constexpr const char* UI_UPDATE_GAME = "ArcadeModuleFacade.uiUpdateGame";  // {key, body}
  static constexpr const char* UI_PAUSE_GAME = "ArcadeModuleFacade.uiPauseGame";
  static constexpr const char* UI_RESUME_GAME = "ArcadeModuleFacade.uiResumeGame";
  static constexpr const char* UI_MUTE_TOGGLE = "ArcadeModuleFacade.uiMuteToggle";

  using QMModuleFacade::QMModuleFacade;

 protected:
  // Subclasses call it and add their start-up command.
  void initializeController() override;
};

}  // namespace arcade
